/*
 * Records and plays the four tracks. SetMode resets the progress and calls GoToStart; after that
 * Update calls FollowTrack each frame, which advances positions and rotations separately and
 * blends between two points. Each list has its own index and timer, so the two may differ in
 * length and timing. The seconds of a first point go unread, since Advance looks only at the point
 * ahead.
 */
namespace Quarnvale;

/// <remarks>Tracks: a point and the seconds in which it is reached from the one before, and the same for angles.</remarks>
public sealed partial class CameraDebug
{
    public Vector4[] positionsAndTime_0 = [], positionsAndTime_1 = [], positionsAndTime_2 = [], positionsAndTime_3 = [];
    public Vector4[] rotationsAndTime_0 = [], rotationsAndTime_1 = [], rotationsAndTime_2 = [], rotationsAndTime_3 = [];

    /// <summary>The track that is being recorded; -1: none.</summary>
    public int recTrackN = -1;

    // The point last reached, and the part of the way to the next.
    private int trackIndex_Positions, trackIndex_Rotations;
    private float trackTimer_Positions, trackTimer_Rotations;

    public void ResetTrack()
    {
        trackIndex_Positions = trackIndex_Rotations = 0;
        trackTimer_Positions = trackTimer_Rotations = 0;
    }

    /// <summary>Where the camera is now becomes the track's next point, a second after the last.</summary>
    public void RecordTrackPoint()
    {
        if (recTrackN is < 0 or > 3)
            return;
        // The references are needed because an array can't grow: the longer copy has to replace
        // the one in the field.
        ref var positions = ref Positions(recTrackN);
        ref var rotations = ref Rotations(recTrackN);
        positions = [.. positions, new(Transform.Position, 1)];
        rotations = [.. rotations, new(Transform.EulerAngles, 1)];
    }

    public void RecordTrackReset()
    {
        // Both fields get the same empty array, which does no harm, as recording replaces arrays
        // and never writes into them.
        if (recTrackN is >= 0 and <= 3)
            Positions(recTrackN) = Rotations(recTrackN) = [];
        recTrackN = -1;
    }

    /// <summary>
    /// Any number but 0, 1 or 2 ends at the last track, so callers check the range beforehand.
    /// </summary>
    private ref Vector4[] Positions(int track)
    {
        switch (track)
        {
            case 0: return ref positionsAndTime_0;
            case 1: return ref positionsAndTime_1;
            case 2: return ref positionsAndTime_2;
            default: return ref positionsAndTime_3;
        }
    }

    private ref Vector4[] Rotations(int track)
    {
        switch (track)
        {
            case 0: return ref rotationsAndTime_0;
            case 1: return ref rotationsAndTime_1;
            case 2: return ref rotationsAndTime_2;
            default: return ref rotationsAndTime_3;
        }
    }

    private void GoToStart(int track)
    {
        var (positions, rotations) = (Positions(track), Rotations(track));
        if (positions.Length == 0 || rotations.Length == 0)
            return;
        Transform.Position = positions[0].AsVector3();
        Transform.EulerAngles = rotations[0].AsVector3();
    }

    private void FollowTrack(int track)
    {
        var (positions, rotations) = (Positions(track), Rotations(track));
        // A way needs two points. Free flight takes over, so the error is logged once and not in
        // every frame.
        if (positions.Length < 2 || rotations.Length < 2)
        {
            var lack = positions.Length == 0 || rotations.Length == 0 ? "no positions or no rotations" : "just 1 position or rotation";
            Log.Error($"CameraDebug.UpdateTrack() - {lack} for mode: {mode}");
            SetMode(Mode.free);
            return;
        }

        Advance(positions, ref trackIndex_Positions, ref trackTimer_Positions);
        var (from, to) = Segment(positions, trackIndex_Positions);
        Transform.Position = Vector3.Lerp(from, to, trackTimer_Positions);

        Advance(rotations, ref trackIndex_Rotations, ref trackTimer_Rotations);
        (from, to) = Segment(rotations, trackIndex_Rotations);
        // From 350 to 10 degrees the target becomes 370, so the camera turns 20 degrees onward
        // instead of 340 back.
        Transform.EulerAngles = Vector3.Lerp(from, Near(to, from), trackTimer_Rotations);

        // The list that ends first waits at its last point until the other is through.
        if (trackIndex_Positions == positions.Length - 1 && trackIndex_Rotations == rotations.Length - 1)
            SetMode(Mode.free);
    }

    /// <summary>
    /// The timer is a share of the way, not seconds: with 6 seconds to the next point, a tick of
    /// 0.3 at normal speed adds 0.05. A point with 0 seconds adds a whole 1 and is reached at once.
    /// At 1.25 the index moves on and 0.25 is carried into the next way. At the last point the
    /// timer is held at 0.
    /// </summary>
    private void Advance(Vector4[] track, ref int index, ref float timer)
    {
        if (index < track.Length - 1)
            timer += track[index + 1].W > 0 ? Tick.Time * speedMultiplier / track[index + 1].W : 1;
        for (; timer >= 1 && index < track.Length - 1; index++)
            timer--;
        if (index == track.Length - 1)
            timer = 0;
    }

    /// <summary>The way that begins at this point; at the end it leads nowhere.</summary>
    private static (Vector3 From, Vector3 To) Segment(Vector4[] track, int index) =>
        (track[index].AsVector3(), track[Math.Min(index + 1, track.Length - 1)].AsVector3());
}
