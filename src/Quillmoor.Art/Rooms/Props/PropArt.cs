/*
 * Turns a prop's name into a scene object that can be played and touched. Register hands the
 * layouts to the bundle and the templates; Layout gives back a function, and the work starts when
 * that is called. The first call for a name builds the model through Make and keeps it in Made;
 * every call then wraps the shared mesh, skeleton and clips in new objects through Template. A
 * gate also gets two whirls.
 */
using System.Collections.Concurrent;

namespace Quillmoor.Art.Rooms.Props;

/// <summary>Every prop by its name, like "Mug_01". See docs/level-scenery.md for what a template holds.</summary>
public static class PropArt
{
    /// <summary>
    /// The least size of a hit box on each axis, before the toss is added: a find .5 high can be
    /// touched over .9.
    /// </summary>
    private const float SmallestTouch = .9f;

    /// <summary>
    /// The key is what the bundle and the template path ask for, letter case included, and need not
    /// match the method: Card_01 is built by SnowGlobe. The kind chooses clips, material, shadow
    /// and hit box.
    /// </summary>
    private static readonly Dictionary<string, (PropKind Kind, Action<PropKit> Build)> Plans = new(StringComparer.Ordinal)
    {
        ["Mug_01"] = (PropKind.Held, HeldThings.Mug),
        ["Teacup_01"] = (PropKind.Held, HeldThings.Teacup),
        ["Goblet_01"] = (PropKind.Held, HeldThings.Goblet),
        ["SoupBowl_01"] = (PropKind.Held, HeldThings.SoupBowl),
        ["Box_01"] = (PropKind.Held, HeldThings.Box),
        ["Cake_01"] = (PropKind.Held, HeldThings.Cake),
        ["Beaker_01"] = (PropKind.Find, Finds.Beaker),
        ["Card_01"] = (PropKind.Find, Finds.SnowGlobe),
        ["Rollpaper_01"] = (PropKind.Find, Finds.Scroll),
        ["TouchGold_01"] = (PropKind.Find, Finds.Coin),
        ["TouchGemme_01"] = (PropKind.Find, Finds.Gem),
        ["Trash_01"] = (PropKind.Find, Finds.AppleCore),
        ["Trash_02"] = (PropKind.Find, Finds.FishBone),
        ["Trash_03"] = (PropKind.Find, Finds.Sock),
        ["RelicSword_01"] = (PropKind.Relic, Relics.Sword),
        ["RelicShield_01"] = (PropKind.Relic, Relics.Shield),
        ["RelicQuiver_01"] = (PropKind.Relic, Relics.Quiver),
        ["RelicOrb_01"] = (PropKind.Relic, Relics.Orb),
        ["RelicLantern_01"] = (PropKind.Relic, Relics.Lantern),
        ["Treasurebox_02"] = (PropKind.Chest, Fixtures.Chest),
        ["DimensionGate_01"] = (PropKind.Gate, Fixtures.Gate),
        ["Carpet_01"] = (PropKind.Carpet, Fixtures.Carpet),
        ["BByongHammer_01"] = (PropKind.Hammer, Fixtures.Hammer),
        ["BuffDefence_01"] = (PropKind.Ward, Fixtures.Ward),
    };

    /// <summary>A body is shaded near its origin, as feet are; small things are nothing but feet, so they get more light.</summary>
    private static readonly Material Large = new() { OutlineWidth = .016f }, Small = new() { OutlineWidth = .016f, Light = new(1.25f, 1.32f, 1.15f) };

    /// <summary>Its long, straight edges would break up in a thinner line.</summary>
    private static readonly Material Chest = new() { OutlineWidth = .03f };

    /// <summary>
    /// Two threads that ask at once may both run Make, but one result is kept and shared. Scene
    /// objects point to the same model, so a change to its mesh or clips would show in all of them.
    /// </summary>
    private static readonly ConcurrentDictionary<string, Model> Made = new(StringComparer.Ordinal);

    private sealed record Model(PropKind Kind, Mesh Mesh, Skeleton Skeleton, Clip[] Clips);

    public static IReadOnlyCollection<string> Names => Plans.Keys;

    /// <summary>Lays out a prop that rests until a clip is played; null for a name that nobody knows.</summary>
    public static Func<SceneObject>? Layout(string name) => Plans.ContainsKey(name) ? () => Template(name, Made.GetOrAdd(name, Make)) : null;

    /// <summary>A prop is found in its bundle, and under its resource path before anything has been downloaded.</summary>
    internal static void Register()
    {
        Bundle.MakeBy("prop", entry => Layout(entry.Name));
        foreach (string name in Names) Templates.Register($"Prop/{name}/Set", Layout(name)!);
    }

    private static Model Make(string name)
    {
        (PropKind kind, Action<PropKit> build) = Plans[name];
        PropKit kit = new();
        build(kit);
        // The hinge can be read only after the build has set it; without a Hinged call it stays at
        // zero. Names and parents follow the order of Whole and Part: -1 marks the root, and the
        // part hangs on the whole.
        return new(kind, kit.ToMesh(), new(["Whole", "Part"], [-1, PropKit.Whole], [default, MeshKit.ToGame(kit.Hinge)]), PropClips.Of(kind));
    }

    private static SceneObject Template(string name, Model model)
    {
        ClipPlayer player = new() { Skeleton = model.Skeleton };
        foreach (Clip clip in model.Clips) player.Add(clip);
        (Vector3 lowest, Vector3 highest) = (model.Mesh.Lowest, model.Mesh.Highest);
        // A dropped find slides this far along z, so its box covers the way. One that is .2 deep
        // about the middle gets .9 + .6 = 1.5, from -.45 to 1.05.
        Vector3 toss = model.Kind == PropKind.Find ? Vector3.UnitZ * PropClips.Toss : default;
        SceneObject made = new(name)
        {
            player,
            new MeshBody
            {
                Mesh = model.Mesh,
                SharedMaterial = model.Kind switch
                {
                    PropKind.Held or PropKind.Find or PropKind.Carpet => Small,
                    PropKind.Chest => Chest,
                    _ => Large,
                },
                ShadowWidth = model.Kind is PropKind.Relic or PropKind.Chest ? highest.X - lowest.X : 0,
            },
            new SceneObject("HitBox_PropActor")
            {
                new BoxCollider { Center = (lowest + highest + toss) / 2, Size = Vector3.Max(highest - lowest, new(SmallestTouch)) + toss },
            },
        };
        if (model.Kind != PropKind.Gate) return made;

        Vector3 middle = model.Skeleton.Pivots[PropKit.Part];
        // The ring's inner radius is 1.12 - .13 = .99, so a radius of 1.05 tucks the whirl's edge
        // into the ring.
        made.Add(Whirl("WormHoleLarge", middle, radius: 1.05f, ground: 0x2E4AA8, beads: 0x7FE0FF));
        made.Add(Whirl("WormHoleSmall", middle + MeshKit.ToGame(new(0, 0, .1f)), radius: .55f, ground: 0x5C8CF0, beads: 0xFFFFFF));
        return made;
    }

    /// <summary>
    /// Builds a new mesh at each call, as whirls aren't kept in Made. The whirl starts inactive, so
    /// a new gate shows an empty ring.
    /// </summary>
    private static SceneObject Whirl(string name, Vector3 place, float radius, uint ground, uint beads)
    {
        PropKit kit = new();
        Fixtures.Whirl(kit, radius, ground, beads);
        SceneObject whirl = new(name) { new MeshBody { Mesh = kit.ToMesh(), SharedMaterial = Small } };
        whirl.LocalPosition = place;
        whirl.Active = false;
        return whirl;
    }
}
