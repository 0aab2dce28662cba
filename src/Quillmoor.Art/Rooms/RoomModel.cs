using Quillmoor.Art.Effects;

namespace Quillmoor.Art.Rooms;

/// <summary>The scenery of a level. It is made on any thread and kept; each template tree shares its meshes.</summary>
internal sealed class RoomModel
{
    private static readonly Material Scenery = new(Shading.Scenery, Patterns.Texture);
    private readonly RoomKit plan;
    private readonly Lazy<Mesh> body;
    private readonly Lazy<Mesh>?[] pieces;
    private readonly Skeleton skeleton;
    private readonly Clip[] clips;

    public RoomModel(RoomKit plan)
    {
        plan.DropUnseen();
        this.plan = plan;
        Triangles = plan.Triangles;
        Lazy<Mesh[]> lit = new(MakeMeshes);
        body = new(() => lit.Value[0]);
        pieces = [.. plan.Pieces.Select((_, i) => plan.HasCorners(i + 1) ? new Lazy<Mesh>(() => lit.Value[i + 1]) : null)];
        Vector3[] pivots = [.. plan.Pieces.Select(piece => MeshKit.ToGame(piece.Pivot))];
        skeleton = new([.. plan.Pieces.Select(piece => piece.Name)], [.. pivots.Select(_ => -1)], pivots);
        clips = [.. plan.Motions.GroupBy(motion => motion.Clip).Select(RoomMotion.ToClip)];
    }

    public int Triangles { get; }

    public RoomPainting? OwnPainting => plan.OwnPainting;

    /// <summary>The same room with its lamps lit, for one whose lamps are out.</summary>
    public RoomModel? Lit { get; init; }

    /// <summary>Makes the meshes, of which the light takes longest. Otherwise that comes when the room is first drawn.</summary>
    public RoomModel Finish()
    {
        if (plan.OwnPainting is { } painting) Parallel.Invoke(() => _ = body.Value, () => _ = painting.ToTexture());
        else _ = body.Value;
        return this;
    }

    /// <summary>A new tree, with its front edge at z 0 and the room behind it on the side of negative z.</summary>
    public SceneObject ToTemplate()
    {
        SceneObject root = new(plan.Name);
        Dictionary<string, SceneObject> places = new(StringComparer.Ordinal);
        root.Add(new SceneObject("BottomBase"));
        root.Add(new SceneObject("Model") { Body(body, Lit?.body, isScenery: true) });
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
        SceneObject root = new(plan.Name) { Body(body, lit: null, isScenery: true) };
        AddEffects(root);
        return root;
    }

    /// <summary>All that doesn't move, then each piece.</summary>
    private Mesh[] MakeMeshes()
    {
        plan.Light();
        Mesh[] meshes = [plan.ToMesh(), .. plan.Pieces.Select((piece, i) => plan.ToMesh(i + 1, piece.Pivot))];
        plan.Clear();
        return meshes;
    }

    private static MeshBody Body(Lazy<Mesh> mesh, Lazy<Mesh>? lit, bool isScenery, Material? own = null) =>
        new() { LateMesh = lit ?? mesh, Mesh = lit is null ? null : mesh.Value, SharedMaterial = own ?? Scenery, IsScenery = isScenery };

    private static SceneObject Place(SceneObject root, string name, Vector3 at) => new(name, root) { LocalPosition = MeshKit.ToGame(at) };

    private void AddEffects(SceneObject root)
    {
        foreach (RoomEffect effect in plan.Effects)
        {
            SceneObject place = Place(root, effect.IsOut ? "Lamplight" : "Effect", effect.At);
            place.Active = !effect.IsOut;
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
        Material? painted = plan.OwnPainting is { } painting ? new(Shading.Scenery, painting.ToTexture()) : null;
        for (int i = 0; i < pieces.Length; i++)
        {
            Piece piece = plan.Pieces[i];
            SceneObject part = places[piece.Name] = Place(root, piece.Name, piece.Pivot);
            if (pieces[i] is { } mesh) part.Add(Body(mesh, Lit?.pieces[i], isScenery: !EverMoves(i), piece.IsPainted ? painted : null));
            if (piece.Parent.Length > 0) part.SetParent(places[piece.Parent]);
            player.Bind(i, part);
        }

        foreach (Clip clip in clips) player.Add(clip);
    }
}
