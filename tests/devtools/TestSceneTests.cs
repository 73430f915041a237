/*
 * Runs the scene that draws random numbers into a bar graph, and checks the counts for a fixed
 * seed, again after R, and with another seed after a plus.
 */
namespace Quarnvale.Tests;

public sealed class TestSceneTests : EngineTest
{
    [Fact]
    public void Random_numbers_fall_evenly_and_alike_for_a_seed()
    {
        var devices = new ScriptedDevices();
        Input.Devices = devices;
        Scenes.Register(NumbersTestScene.Scene);
        Scenes.Load(NumbersTestScene.Scene.Index);
        Run();
        var bench = World.Find<TestScript>()!;
        Check();
        devices.Press(Key.R);
        Run();
        Check();

        devices.Type("+");
        Run();
        Assert.DoesNotContain("2147483648", bench.text.Text, StringComparison.Ordinal);
        // Each draw lands in exactly one column.
        Assert.Equal(TestScript.MAX_ITERATIONS, bench.graphsCounter.Sum());

        void Check()
        {
            Assert.Equal("seed: 2147483648\ninterations: 10000 - range: D100 - Iter spd (I key): Fast", bench.text.Text);
            // 10000 draws over 100 columns make 100 each on average; this seed's fullest has 126,
            // drawn 12.6 high.
            Assert.Equal((53, 126), (Array.IndexOf(bench.graphsCounter, bench.graphsCounter.Max()), bench.graphsCounter.Max()));
            Assert.Equal((79, 81), (Array.IndexOf(bench.graphsCounter, bench.graphsCounter.Min()), bench.graphsCounter.Min()));
            Assert.Equal(12.6f, bench.graphColumns[53].LocalScale.Y, 0.001f);
        }

        // Half a second of frames, enough for the fast setting to finish.
        static void Run()
        {
            for (var i = 0; i < 30; i++)
                World.Step(1 / 60.0);
        }
    }
}
