namespace Quarnvale;

/// <remarks>What cameras see, as pictures whose pixels can be read. Both wait for the graphics card: not for every frame.</remarks>
public static partial class ClassExtensions
{
    public static Picture RenderToTexture(this Camera camera, int width, int height)
    {
        var before = camera.Target;
        var target = camera.Target = new("Snapshot", width, height);
        try
        {
            Application.Host.Draw(camera);
            return target.ToTexture2D();
        }
        finally
        {
            camera.Target = before;
            target.Release();
        }
    }

    public static Picture ToTexture2D(this RenderTarget renderTexture) => Application.Host.Read(renderTexture);
}
