/*
 * Builds the object tree of one figure: a root with the design's scale, a child that holds player,
 * mesh and body, and beside it named points for effects, hits and weapons. Points that must go
 * along with a bone get a BonePoint tied to the same player, so the player is made first. Heights
 * and widths come from the model, so that the points fit each body.
 */
namespace Quillmoor.Art.Figures;

/// <summary>Lays out the scene objects of a body; docs/hero.md lists them.</summary>
internal static class FigureTemplate
{
    /// <summary>The width of the line around a fine figure.</summary>
    public const float InkLine = .016f;

    private const float SoftCutSeconds = .1f;

    /// <summary>At this size, the place where the game lights a spark is the end of the fuse.</summary>
    private const float BombScale = .28f;

    /// <summary>
    /// Shared by all figures, so a change to either shows on each of them.
    /// </summary>
    private static readonly Material Plain = new(), Inked = new() { OutlineWidth = InkLine };

    public static SceneObject Make(Cut cut, FigureModel model)
    {
        Design design = cut.Design;
        SceneObject root = new(cut.Name) { LocalScale = new(design.Scale) }, shown = new(cut.Name, root);
        ClipPlayer player = new() { Skeleton = model.Skeleton, SoftCutSeconds = SoftCutSeconds, Repertoire = ClipBook.Of(model.Manner) };
        foreach ((string gait, float groundSpeed) in model.Paces) player.SetPace(gait, groundSpeed);
        MeshBody mesh = new() { Mesh = model.Mesh, SharedMaterial = cut.IsFar ? Plain : Inked };
        FigureBody body = new() { Cut = cut, Model = model, Player = player, Body = mesh, Shadow = new("Shadow", root) };
        shown.Add(player);
        shown.Add(mesh);
        shown.Add(body);

        // The crown stops at the top of the face, so a tall hat doesn't raise the hit box: with a
        // top of 2 and a face ending at 1.7 it is 1.7.
        float top = model.Mesh.Highest.Y, crown = MathF.Min(top, model.Face.Y + model.FaceSize), wide = model.Width;
        Place("Bottom", default);
        SceneObject indicator = Place("IndicatorPos", new(0, top + .15f, 0));
        Place("EngPoint", new(0, crown / 2, 0));
        Place("aura_01", default);
        // The smaller measure sets the radius, so that the capsule is never wider than high: 1.2
        // wide and .8 high gives .4.
        Place("HitBox", new(0, crown / 2, 0)).Add(new CapsuleCollider { Height = crown, Radius = MathF.Min(wide, crown) / 2 });
        SceneObject pickingBox = Place("PickingBox", default);
        // Stands out .15 at each side and .05 above and below.
        pickingBox.Add(new BoxCollider { Center = new(0, top / 2, 0), Size = new(wide + .3f, top + .1f, wide + .3f) });
        shown.Add(new SleeperPoints { Model = model, Player = player, Indicator = indicator, PickingBox = pickingBox });

        Vector3 right = model.PivotOf(Bone.Main), left = model.PivotOf(Bone.Off), mouth = model.PivotOf(Bone.Mouth);
        // Compares by the order of the enum, so moving members of Blow changes who spits.
        bool spits = model.Manner.Blow > Blow.Shoot;
        Follow("projectile", spits ? Bone.Head : Bone.Root, spits ? mouth : new(0, crown / 2, wide / 2 + .2f));
        Follow("EventMaking", Bone.Torso, new(0, right.Y + .1f, wide / 2 + .1f));
        Follow("EventHandSwap_R", Bone.Main, right);
        Follow("EventHandSwap_L", Bone.Off, left);
        Follow("weaponaura_01", Bone.Main, right + new Vector3(0, .45f, 0));
        if (Thing.Of(design.Off) is { HasFuse: true })
            Follow("BombHand", Bone.Off, left).Add(new SceneObject("Bomb") { LocalScale = new(BombScale) });
        body.Weapons = [Weapon("R", right), Weapon("L", left)];
        return root;

        SceneObject Place(string name, Vector3 at) => new(name, root) { LocalPosition = at };

        // The point is given for the body at rest, as the pivots are.
        SceneObject Follow(string name, Bone bone, Vector3 at)
        {
            SceneObject point = Place(name, at);
            point.Add(new BonePoint { Player = player, Bone = bone, AtRest = at });
            return point;
        }

        SceneObject Weapon(string side, Vector3 at)
        {
            // Only a figure with a calling gets a place on the back for this side.
            if (design.Calling != Calling.None) Place(FigureBody.Stowed + side, model.PivotOf(Bone.Back));
            return new("WeaponMesh_" + side, Place("WeaponParent_" + side, at));
        }
    }
}
