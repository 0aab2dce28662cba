/*
 * Builds one crowded inn per page through Inn, which also hands back the camera, and then runs a
 * coroutine on that camera: CrowdedInn.Glide for two pages, OpenAndClose for the third. That last
 * one loops without end and switches the camera itself off while its window is open.
 */
namespace Quillmoor.Workbench.Gallery;

/// <summary>What only shows in motion: a gliding camera, its motion blur, and a window that drops before a blurred view.</summary>
public static class InnPages
{
    private const float OpensAfter = .5f, StaysFor = 2;

    public static IEnumerable<GalleryPage> All =>
    [
        new("Gliding camera", screen => CrowdedInn.Glide(Inn(screen))) { Moments = [.1f, .5f, .9f] },
        new("Motion blur", screen => CrowdedInn.Glide(Inn(screen, motionBlur: .6f))) { Moments = [.5f] },
        new("Window in motion", screen => Inn(screen).Run(OpenAndClose(screen))) { Moments = [.4f, .57f, .75f, 1.8f, 2.63f] },
    ];

    private static Camera Inn(SceneObject screen, float motionBlur = 0)
    {
        CrowdedInn.BuildRooms();
        CrowdedInn.Invite(20);
        Scene.Build(CrowdedInn.Bars, screen).Child("Bottom")!.Active = false;
        Camera camera = CrowdedInn.Look(screen);
        camera.MotionBlur = motionBlur;
        return camera;
    }

    /// <summary>
    /// The window comes after .5 seconds and goes a little after 2.5, so the page's Moments .4 and
    /// 2.63 lie on either side of it.
    /// </summary>
    private static IEnumerator<Wait> OpenAndClose(SceneObject screen)
    {
        Camera camera = Scene.Find<Camera>()!;
        while (true)
        {
            yield return Wait.Seconds(OpensAfter);
            SceneObject window = Templates.Create(KitSamples.Popup, screen)!;
            camera.Blur = true;
            // The camera needs one picture with Blur on before it stops.
            yield return Wait.Picture;
            camera.Enabled = false;
            yield return Wait.Seconds(StaysFor);
            window.Find<HangingSign>()!.PullUp();
            window.Destroy();
            camera.Enabled = true;
            camera.Blur = false;
        }
    }
}
