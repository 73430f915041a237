namespace Quarnvale;

/// <summary>Shakes texts, to see how they are drawn; R lays them out anew.</summary>
public sealed class TextRenderingSceneController : Component
{
    public Transform[] shakeThoseTransforms = [];

    /// <summary>One for each of them.</summary>
    public float[] shakeMultipliers = [];

    /// <summary>The farthest that one goes before its multiplier.</summary>
    public float shakeScale = 1;

    private Vector3[] originalPositions = [];

    protected override void Awake() => originalPositions = Array.ConvertAll(shakeThoseTransforms, static thing => thing.LocalPosition);

    protected override void FixedUpdate()
    {
        for (var i = 0; i < shakeThoseTransforms.Length; i++)
        {
            var offset = new Vector3(Chance.Range(-shakeScale, shakeScale), Chance.Range(-shakeScale, shakeScale), 0);
            shakeThoseTransforms[i].LocalPosition = originalPositions[i] + shakeMultipliers[i] * offset;
        }
    }

    protected override void Update()
    {
        if (Input.Devices.WentDown(Key.R))
            Scenes.Load(Scenes.Current!.Index);
    }
}
