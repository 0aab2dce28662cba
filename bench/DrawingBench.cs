/*
 * Times whole frames of three scenes in a real desktop host and compares them with bare drawing of
 * the same triangles. Run makes the host current and registers artwork and layouts before any
 * scene is built. Frame then builds one scene, lets it settle, measures time and allocations, and
 * releases the camera's target and resets the loop, so that the next scene starts afresh.
 */
using Hearth.Desktop;
using Quillmoor.Art;
using Quillmoor.Workbench.Gallery;

namespace Quillmoor.Bench;

/// <summary>Whole frames at 720 by 1280: a step, the view, the interface, and the picture brought into the window.</summary>
public static class DrawingBench
{
    private const double Budget = 16;

    public static void Run()
    {
        (int, int) size = (InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight);
        using DesktopHost host = new(new() { Title = "Bench", Size = size, DataFolder = Path.GetTempPath(), WaitsForScreen = false });
        Host.Current = host;
        Artwork.Register();
        Layouts.Register();
        Frame(host, "60 bodies and 5 open windows", (screen, _) =>
        {
            CrowdedInn.Invite(60);
            string[] windows = [KitSamples.Parts, KitSamples.Popup, KitSamples.Storeroom, KitSamples.Popup, KitSamples.Popup];
            foreach ((int i, string path) in windows.Index())
            {
                // The windows are staggered: the first lies at -16, 0 and the fifth at 16, -80.
                SceneObject window = new("Window", screen) { LocalPosition = new(i * 8 - 16, i * -20, 0) };
                window.Add(new Panel());
                Templates.Create(path, window);
                // This comes after the template is created, so that the panels inside it get the
                // number of their window as well.
                foreach (Panel panel in window.FindAll<Panel>()) panel.Depth = i;
            }
        });
        Frame(host, "the inn with 40 figures at rest", (screen, _) => BuildInn(screen));
        Frame(host, "the same while the camera glides", (screen, camera) =>
        {
            BuildInn(screen);
            CrowdedInn.Glide(camera);
        });
    }

    private static void BuildInn(SceneObject screen)
    {
        CrowdedInn.BuildRooms();
        CrowdedInn.Invite(40);
        screen.Add(Scene.Build(CrowdedInn.Bars));
    }

    private static void Frame(DesktopHost host, string what, Action<SceneObject, Camera> build)
    {
        SceneObject screen = Scene.Build(() => new("Interface") { new InterfaceRoot() });
        Camera camera = CrowdedInn.Look(screen);
        build(screen, camera);
        for (int i = 0; i < 90; i++) Loop.Step();
        // The bare scene is a still of the frame after the 90 steps. While the camera glides,
        // RunOnce moves on but the bare picture stays the same.
        using (BareScene bare = new())
            Measure.Budget($"{what} ({bare.Triangles:N0} triangles, {bare.Calls.Count()} bare calls)", RunOnce, bare.Draw, Budget, rounds: 240);
        // The rounds of the budget have run by now, so what a first frame allocates isn't counted.
        Measure.Allocations("a warm frame of that", RunOnce, rounds: 60);
        camera.Target!.Release();
        Loop.Reset();

        void RunOnce()
        {
            Loop.Step();
            host.DrawPicture();
        }
    }
}
