/*
 * Builds the two halves of the book scene: a hidden studio in the world with its own camera, and a
 * screen in the interface that shows what this camera sees. The manager joins them, since it holds
 * the camera, the studio, the picture and the flash. PlaceBook adds the book to the studio later,
 * when it is first needed.
 */
namespace Quillmoor;

public sealed partial class GachaPresentationManager
{
    private const string BookTemplate = "Gacha/Book", StudioLayer = "Gacha";

    /// <summary>Above the windows, below an error and the loading indicator.</summary>
    private const int PanelDepth = 90000;

    private const int PictureWidth = 800;
    private const float Aside = 2000, FieldOfView = 30, Tilt = 14;

    /// <summary>
    /// From 13.6 away and 5.4 up, a tilt of 14 degrees aims about 2 above the studio's origin, as
    /// 13.6 × tan 14° is 3.4.
    /// </summary>
    private static readonly Vector3 Eye = new(0, 5.4f, -13.6f), FacingTheEye = new(0, 180, 0);

    /// <summary>The manager with its camera, far from all that other cameras see.</summary>
    public static SceneObject BuildStudio(out GachaPresentationManager manager)
    {
        // The camera starts switched off and draws the studio's layer only.
        manager = new()
        {
            GachaCamera = new() { Enabled = false, Background = Hue.Night, FieldOfView = FieldOfView, LayerMask = Layers.Mask(StudioLayer) },
        };
        manager.Studio = Kit.Group("Studio", new SceneObject("GachaCamera") { LocalPosition = Eye, LocalAngles = new(Tilt, 0, 0) }
            .With(manager.GachaCamera)).Hidden();
        return new("Gacha presentation", Aside, 0) { manager, manager.Studio };
    }

    /// <summary>Its part of the interface: the camera's picture, which takes every touch.</summary>
    public SceneObject BuildScreen(out SceneObject shield)
    {
        Picture = new() { Width = PictureWidth, Height = InterfaceRoot.ReferenceHeight };
        // Picture and touch box share one object, so hiding it gives back the view and the touches
        // together.
        shield = ClickShield = new SceneObject("GachaAnimationClickShield") { Picture, new TouchBox { AlwaysBlocks = true } }.Hidden();
        // The flash stands beside the shield, not in it, because it still fades out after the
        // shield has been hidden.
        return Kit.Group("Gacha screen",
            ClickShield,
            Kit.Picture("Flash", "white", InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight, Hue.Cream.WithAlpha(0)).Into(out Flash))
            .With(new Panel { Depth = PanelDepth });
    }

    private ClipPlayer PlaceBook()
    {
        SceneObject library = Templates.Create(BookTemplate, Studio)!;
        library.LocalAngles = FacingTheEye;
        library.Add(new TimeScaleIgrnoringEffect());
        // Without this the studio's camera, which draws only its own layer, would not see the
        // book.
        UiProcedure.ChangeLayersRecursively(library, StudioLayer);
        library.Into(out ClipPlayer book);
        // Goes onto the player's own object, where it looks for the ClipPlayer to hear of the
        // clip's end.
        book.Owner.Add(new GachaPresentationAnimator { GachaPresentationManager = this });
        return book;
    }
}
