using System.Text;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>A drawing program, made of one file of <c>shaders/</c> whose two parts are told apart by VERTEX.</summary>
internal sealed unsafe class GpuProgram
{
    private readonly string file;
    private readonly string[] switches;
    private uint id;
    private int frame;
    private int item;
    private long frameNumber;

    /// <param name="file">Name of the file without its ending.</param>
    /// <param name="switches">What is defined in it.</param>
    public GpuProgram(string file, params string[] switches) => (this.file, this.switches) = (file, switches);

    /// <summary>Compiles it first if need be: what a game never shows costs nothing.</summary>
    public void Use()
    {
        if (id == 0)
            Compile();
        Rlgl.EnableShader(id);
    }

    /// <summary>Hands over what holds for a whole camera, unless this program has it already.</summary>
    public void SetFrame(long number, ReadOnlySpan<Vector4> values)
    {
        if (frameNumber == number)
            return;
        frameNumber = number;
        Set(frame, values);
    }

    public void SetItem(ReadOnlySpan<Vector4> values) => Set(item, values);

    /// <summary>Says in which slot a further texture lies.</summary>
    public void SetSlot(string name, int slot)
    {
        Use();
        Rlgl.SetUniform(Place(name), &slot, (int)ShaderUniformDataType.Int, 1);
    }

    private void Compile()
    {
        var head = new StringBuilder("#version 330\n");
        foreach (var name in switches)
            head.Append("#define ").Append(name).Append('\n');
        var body = Read(file);
        // Programs that fill a picture share their vertex part.
        if (!body.Contains("gl_Position"))
            body = Read("whole") + body;
        fixed (byte* vertex = Text(head + "#define VERTEX\n" + body), fragment = Text(head + body))
            id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        if (id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The drawing program {file} doesn't compile here; the log above says why.");
        (frame, item) = (Place("frame"), Place("item"));
    }

    private static void Set(int place, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values)
            Rlgl.SetUniform(place, first, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    private static string Read(string file)
    {
        using var stream = typeof(GpuProgram).Assembly.GetManifestResourceStream(file)
            ?? throw new InvalidOperationException($"There is no drawing program {file}.");
        return new StreamReader(stream).ReadToEnd();
    }

    private static byte[] Text(string text) => Encoding.UTF8.GetBytes(text + "\0");

    private int Place(string name)
    {
        fixed (byte* text = Text(name))
            return Rlgl.GetLocationUniform(id, (sbyte*)text);
    }
}
