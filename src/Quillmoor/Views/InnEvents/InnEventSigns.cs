namespace Quillmoor;

/// <summary>
/// Letters the floors' name boards in the picture of a scene, since the usual signs are away with the interface. Boards and letters fade as
/// the camera comes near: they would be larger than whom the scene is about, and cut off.
/// </summary>
public sealed class InnEventSigns(TextureWidget picture)
{
    /// <summary>Drawn for the closest zoom at which it is seen and shrunk from there, so that the letters stay sharp.</summary>
    private const int Detail = 2;

    /// <summary>What a unit of the world measures on a board while the camera is at rest.</summary>
    private const float UnitAtRest = 49;

    /// <summary>Parts of the way in.</summary>
    private const float FadesFrom = .08f, GoneAt = .4f;

    private readonly List<Sign> signs = [];
    private float alpha = 1;

    private sealed record Sign(SceneObject Place, List<MeshBody> Boards, SceneObject Lettering, List<Widget> Letters);

    public void Show()
    {
        Hide();
        LevelDataManager levels = Game.PlayerData.LevelManager;
        foreach (long id in levels.InnLevelData)
        {
            if (levels.FindById(id) is not { LevelUi: LevelBaseUIForInn sign } level) continue;
            if (level.LvRendering?.BoxConnector is not { MainSignUiPositionObject: { } place } parts) continue;

            SceneObject lettering = sign.BuildLettering(Detail).Hidden();
            lettering.SetParent(picture.Owner, Keep.Local);
            List<MeshBody> boards = [.. BodiesOf(parts.MainSign), .. BodiesOf(parts.TitleObject)];
            signs.Add(new(place, boards, lettering, lettering.FindAll<Widget>(inactive: true)));
        }
    }

    public void Hide()
    {
        SetAlpha(1);
        foreach (Sign sign in signs) sign.Lettering.DestroyNow();
        signs.Clear();
    }

    /// <param name="zoom">From 0, at rest, to 1, before the scene.</param>
    public void Follow(Camera camera, float zoom)
    {
        SetAlpha(1 - Math.Clamp((zoom - FadesFrom) / (GoneAt - FadesFrom), 0, 1));
        foreach (Sign sign in signs)
        {
            if (!sign.Place.Exists()) continue;

            Vector3 middle = Seen(camera, sign.Place.Position);
            float unit = Seen(camera, sign.Place.Position + Vector3.UnitX).X - middle.X;
            sign.Lettering.Active = alpha > 0 && Math.Abs(middle.Y) < picture.Height / 2f + unit;
            sign.Lettering.LocalPosition = middle;
            sign.Lettering.LocalScale = new(unit / (UnitAtRest * Detail));
        }
    }

    private static IEnumerable<MeshBody> BodiesOf(SceneObject? part) => part?.FindAll<MeshBody>(inactive: true) ?? [];

    private void SetAlpha(float value)
    {
        if (alpha == value) return;
        alpha = value;
        foreach (Sign sign in signs)
        {
            foreach (MeshBody board in sign.Boards) board.Material.Tint = board.Material.Tint with { A = value };
            foreach (Widget letters in sign.Letters) letters.Alpha = value;
        }
    }

    private Vector3 Seen(Camera camera, Vector3 place)
    {
        Vector3 seen = camera.WorldToView(place);
        return new((seen.X - .5f) * picture.Width, (seen.Y - .5f) * picture.Height, 0);
    }
}
