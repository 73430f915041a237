namespace Quarnvale.Desktop;

/// <summary>Takes the room's camera to a place that was asked for, and lets it fly from there.</summary>
/// <param name="filmsOnly">For a picture: nobody is there to answer what the game asks, and no interface lies over the room.</param>
internal sealed class FreeCamera(Vector3 place, Vector3 angles, bool filmsOnly)
{
    /// <summary>After each step and before it is drawn.</summary>
    public void Step()
    {
        if (Level.CurrentSceneIndex != Level.SceneIndex.Game)
            return;
        if (!CameraDebug.IsEnabled())
        {
            var eye = CameraGame.firstInstance!.Transform;
            (eye.Position, eye.EulerAngles) = (place, angles);
            CameraDebug.SetMode(CameraDebug.Mode.free);
        }
        if (!filmsOnly)
            return;
        CameraUiGlobal.Debug_UiStateSet(false);
        if (DialogueScript.IsEnabled())
            DialogueScript.Close();
    }
}
