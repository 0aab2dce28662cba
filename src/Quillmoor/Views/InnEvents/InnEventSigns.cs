namespace Quillmoor;

/// <summary>Letters the floors' name boards in the picture of a scene, since the usual signs are away with the interface.</summary>
public sealed class InnEventSigns(TextureWidget picture)
{
    /// <summary>Drawn for the closest zoom and shrunk from there, so that the letters stay sharp.</summary>
    private const int Detail = 3;

    /// <summary>What a unit of the world measures on a board while the camera is at rest.</summary>
    private const float UnitAtRest = 49;

    private readonly List<(SceneObject Board, SceneObject Lettering)> signs = [];

    public void Show()
    {
        Hide();
        LevelDataManager levels = GameInstance.Instance.PlayerData.LevelManager;
        foreach (long id in levels.InnLevelData)
        {
            if (levels.FindById(id) is not { LevelUi: LevelBaseUIForInn sign } level) continue;
            if (level.LvRendering?.BoxConnector.MainSignUiPositionObject is not { } board) continue;

            SceneObject lettering = sign.BuildLettering(Detail).Hidden();
            lettering.SetParent(picture.Owner, Keep.Local);
            signs.Add((board, lettering));
        }
    }

    public void Hide()
    {
        foreach ((_, SceneObject lettering) in signs) lettering.DestroyNow();
        signs.Clear();
    }

    public void Follow(Camera camera)
    {
        foreach ((SceneObject board, SceneObject lettering) in signs)
        {
            if (!board.Exists()) continue;

            Vector3 middle = Seen(camera, board.Position);
            float unit = Seen(camera, board.Position + Vector3.UnitX).X - middle.X;
            lettering.Active = Math.Abs(middle.Y) < picture.Height / 2f + unit;
            lettering.LocalPosition = middle;
            lettering.LocalScale = new(unit / (UnitAtRest * Detail));
        }
    }

    private Vector3 Seen(Camera camera, Vector3 place)
    {
        Vector3 seen = camera.WorldToView(place);
        return new((seen.X - .5f) * picture.Width, (seen.Y - .5f) * picture.Height, 0);
    }
}
