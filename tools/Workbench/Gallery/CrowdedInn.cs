using System.Numerics;
using Hearth;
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
    public static SceneObject Bars() => Kit.Group("Bars", 0, 0,
        Kit.Picture("Top", 0, 607, "top-bar", InterfaceRoot.ReferenceWidth, 66),
        Kit.Slot("Portrait", -307, 587, 96, 4, "crown"),
        Kit.Title("Name", -252, 623, 23, "Mira", 148, Pivot.Left, outline: 3),
        Kit.Gauge("Experience", -180, 595, 148, 21, Hue.Lamp, text: "12 / 40"),
        Kit.Purse("Gold", -6, 607, 168, "coin", text: "128,400"),
        Kit.Purse("Gems", 158, 607, 130, "gem", text: "2,350"),
        Kit.Purse("Stamina", 294, 607, 112, "bolt", text: "41"),
        Kit.RoundButton("Mail", 312, 500, Tone.Sky, "mail", text: "Mail"),
        Kit.RoundButton("Events", 312, 400, Tone.Honey, "bell", text: "Events"),
        Kit.Picture("Bottom", 0, -588, "bottom-bar", InterfaceRoot.ReferenceWidth, 104).With(
            [.. Menu.Select((name, i) => Kit.RoundButton(name, (i - 2) * 144, 14, Tone.Wood, name.ToLowerInvariant(), text: name))]));
}
