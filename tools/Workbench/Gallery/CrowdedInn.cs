using Quillmoor.Art.Effects;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Rooms;

namespace Quillmoor.Workbench.Gallery;

/// <summary>The inn on a busy evening, seen as the game sees it, without the game: for the gallery and the bench.</summary>
public static class CrowdedInn
{
    private const float FloorHeight = 7.5f, FigureScale = 1.2f;
    private const int BusyFloors = 4;

    private static readonly string[] Floors = ["InnBottom_01", "Lobby_01", "Pub_01", "BlacksmithRoom_01", "Bedroom_01", "InnOwnerRoom_01"];
    private static readonly string[] Menu = ["Shop", "Quest", "Bed", "Sword", "Book"];

    /// <summary>The camera, with its picture behind everything else in <paramref name="screen"/>.</summary>
    public static Camera Look(SceneObject screen)
    {
        Camera camera = new() { Target = new(800, 1280), FieldOfView = 23.9f, Near = 6, Far = 260, Background = Hue.Evening };
        new SceneObject("Camera", 0, 21, -62) { camera }.LocalAngles = new(6.9f, 0, 0);
        screen.Add(new SceneObject("View") { new Panel { Depth = -1 }, new TextureWidget { Texture = camera.Target } });
        return camera;
    }

    /// <summary>Moves the camera up and down the house for ever, as fast as a swipe does.</summary>
    public static void Glide(Camera camera)
    {
        Vector3 rest = camera.Owner.Position, way = new(0, FloorHeight / 2, 0);
        Tween.Value(camera.Owner, rest - way, rest + way, 1, Clock.Real, at => camera.Owner.Position = at, Ease.InOutSine).Repeat(Loops.Swing);
    }

    /// <summary>The house with its fires and lamps, and one more lasting effect on each floor that is in view.</summary>
    public static void BuildRooms()
    {
        Templates.Create("LevelDeco/Surroundings");
        for (int i = 0; i < Floors.Length; i++)
        {
            SceneObject level = Scene.Build(LevelArt.Layout(Floors[i] + "_Set")!);
            level.Position = new(0, (i - 1) * FloorHeight, 0);
            level.LocalAngles = new(0, 180, 0);
        }

        EffectRecipe[] lasting = [.. EffectBook.Names.Select(EffectBook.Find).OfType<EffectRecipe>().Where(recipe => recipe.Loops)];
        for (int i = 0; i < BusyFloors; i++)
            _ = new SceneObject("Magic", i * 2 - 3, i * FloorHeight, 1) { new Effect { Recipe = lasting[i * lasting.Length / BusyFloors] } };
    }

    /// <summary>So many different people, walking on four floors.</summary>
    public static void Invite(int guests)
    {
        foreach ((int i, string name) in FigureArt.People.Take(guests).Index())
        {
            SceneObject guest = Scene.Build(FigureArt.Layout(name)!);
            (int place, int floor) = Math.DivRem(i, BusyFloors);
            float along = (place + floor * .2f) / ((float)guests / BusyFloors) * 2 - 1;
            guest.Position = new(along * Stroller.Reach, floor * FloorHeight, .5f + place % 2 * .7f);
            guest.LocalScale = new(FigureScale);
            guest.Add(new Stroller { Way = place % 2 * 2 - 1 });
        }
    }

    /// <summary>As many bars, purses and buttons as the main view has.</summary>
    public static SceneObject Bars()
    {
        const int topHeight = 66, topY = (InterfaceRoot.ReferenceHeight - topHeight) / 2, nameWidth = 148, sideX = 312;
        const int footHeight = 104, footY = (footHeight - InterfaceRoot.ReferenceHeight) / 2, menuPitch = 144;
        return Kit.Group("Bars",
            Kit.Picture("Top", "top-bar", InterfaceRoot.ReferenceWidth, topHeight).At(0, topY),
            Kit.Slot("Portrait", 96, 4, "crown").At(-307, 587),
            Kit.Title("Name", 23, "Mira", width: nameWidth, pivot: Pivot.Left, outline: 3).At(-252, 623),
            Kit.Gauge("Experience", nameWidth, 21, Hue.Lamp, text: "12 / 40").At(-180, 595),
            Kit.Purse("Gold", 168, "coin", text: "128,400").At(-6, topY),
            Kit.Purse("Gems", 130, "gem", text: "2,350").At(158, topY),
            Kit.Purse("Stamina", 112, "bolt", text: "41").At(294, topY),
            Kit.RoundButton("Mail", Tone.Sky, "mail", text: "Mail").At(sideX, 500),
            Kit.RoundButton("Events", Tone.Honey, "bell", text: "Events").At(sideX, 400),
            Kit.Picture("Bottom", "bottom-bar", InterfaceRoot.ReferenceWidth, footHeight).At(0, footY).With(
                [.. Menu.Select((name, i) => Kit.RoundButton(name, Tone.Wood, name.ToLowerInvariant(), text: name).At((i - 2) * menuPitch, 14))]));
    }
}
