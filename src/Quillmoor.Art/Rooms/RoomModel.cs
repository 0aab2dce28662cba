using System.Numerics;
using Hearth;
using Quillmoor.Art.Effects;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Rooms;

/// <summary>The finished scenery of a level. It is made on any thread and kept; each template tree shares its meshes.</summary>
internal sealed class RoomModel
{
    private static readonly Material Scenery = new(Shading.Scenery, Patterns.Texture);
    private readonly RoomKit plan;
    private readonly Mesh body;
    private readonly Mesh[] pieces;
    private readonly Skeleton skeleton;
    private readonly Clip[] clips;

    public RoomModel(RoomKit plan)
    {
        plan.Finish();
        this.plan = plan;
        body = plan.ToMesh();
        pieces = [.. plan.Pieces.Select((piece, i) => plan.ToMesh(i + 1, piece.Pivot))];
        Vector3[] pivots = [.. plan.Pieces.Select(piece => MeshKit.ToGame(piece.Pivot))];
        skeleton = new([.. plan.Pieces.Select(piece => piece.Name)], [.. pivots.Select(_ => -1)], pivots);
        clips = [.. plan.Motions.GroupBy(motion => motion.Clip).Select(RoomMotion.ToClip)];
    }

    public int Triangles => plan.Triangles;

    /// <summary>A new tree, with its front edge at z 0 and the room behind it on the side of negative z.</summary>
    public SceneObject ToTemplate()
    {
        SceneObject root = new(plan.Name);
        Dictionary<string, SceneObject> places = new(StringComparer.Ordinal);
        root.Add(new SceneObject("BottomBase"));
        root.Add(new SceneObject("Model") { new MeshBody { Mesh = body, SharedMaterial = Scenery, IsScenery = true } });
        foreach (Spot spot in plan.Spots)
        {
            SceneObject place = places[spot.Name] = Place(root, spot.Name, spot.At);
            place.LocalAngles = new(spot.Pitch, -spot.Yaw, spot.Roll);
            place.LocalScale = new(spot.Scale);
        }

        AddPieces(root, places);
        foreach (TouchArea area in plan.TouchAreas) Place(root, "HitBox_" + area.Type, area.Middle).Add(new BoxCollider { Size = area.Size });
        AddEffects(root);
        if (plan.Grid is { } grid) root.Add(new FloorGrid { Columns = grid.Columns, Marks = grid.Marks, Dust = Color.Of(plan.Dust) });
        return root;
    }

    /// <summary>One object with all that doesn't move, and its effects below it.</summary>
    public SceneObject ToPart()
    {
        SceneObject root = new(plan.Name) { new MeshBody { Mesh = body, SharedMaterial = Scenery, IsScenery = true } };
        AddEffects(root);
        return root;
    }

    private static SceneObject Place(SceneObject root, string name, Vector3 at) => new(name, root) { LocalPosition = MeshKit.ToGame(at) };

    private void AddEffects(SceneObject root)
    {
        foreach (RoomEffect effect in plan.Effects)
        {
            SceneObject place = Place(root, "Effect", effect.At);
            place.LocalScale = new(effect.Scale);
            place.Add(new Effect { Recipe = EffectBook.Find(effect.Recipe) });
        }
    }

    /// <summary>What never moves stays in the kept picture of the scenery.</summary>
    private bool EverMoves(int piece) => piece >= 0
        && (plan.Motions.Exists(motion => motion.Bone == piece) || EverMoves(plan.Pieces.FindIndex(one => one.Name == plan.Pieces[piece].Parent)));

    private void AddPieces(SceneObject root, Dictionary<string, SceneObject> places)
    {
        ClipPlayer player = new() { Skeleton = skeleton };
        root.Add(player);
        for (int i = 0; i < pieces.Length; i++)
        {
            Piece piece = plan.Pieces[i];
            SceneObject part = places[piece.Name] = Place(root, piece.Name, piece.Pivot);
            if (pieces[i].Triangles > 0) part.Add(new MeshBody { Mesh = pieces[i], SharedMaterial = Scenery, IsScenery = !EverMoves(i) });
            if (piece.Parent.Length > 0) part.SetParent(places[piece.Parent]);
            player.Bind(i, part);
        }

        foreach (Clip clip in clips) player.Add(clip);
    }
}
