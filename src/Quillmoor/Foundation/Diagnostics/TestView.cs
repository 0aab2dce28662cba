namespace Quillmoor;

/// <summary>What the skill test and the animation viewer share: the dungeon's view without the game around it, and lists of buttons.</summary>
internal static class TestView
{
    public const string LevelName = "InfiniteDungeon_05";
    public const int ScreenWidth = InterfaceRoot.ReferenceWidth, ScreenHeight = InterfaceRoot.ReferenceHeight;

    private const int OverTheMenus = 100000;

    /// <summary>Its children are placed from the upper left corner of the screen.</summary>
    public static SceneObject Root(string name, SceneComponent tool) =>
        new(name, -ScreenWidth / 2f, ScreenHeight / 2f) { new Panel { Depth = OverTheMenus }, tool };

    public static void Show(Vector3 lookAt, Vector3 eyeOffset)
    {
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        MainUiConnector ui = MainUiConnector.Instance;
        ui.LoadingScreen.Hide();
        ui.UiRoot.Child("Menus")!.Active = false;
        MainTopPanel.Instance.Owner.Active = false;
        ui.CurrentView = ScreenType.ScenarioDungeon;
        ui.CameraDragHandler.Owner.Active = false;
        views.InnView.Owner.Active = false;
        views.ScenarioDungeonView.Owner.LocalPosition = default;
        views.ScenarioDungeonView.Owner.Active = true;
        views.ScenarioDungeonView.TurnOnCamera();

        Camera camera = Game.CameraManager.DungeonCamera;
        camera.Enabled = true;
        camera.EyeOffset = default;
        camera.Owner.Position = lookAt + eyeOffset;
        camera.Owner.LookAt(lookAt);
    }

    public static void MarkAsSeen(LevelData level)
    {
        level.Status.SetIsLevelRendered(true);
        level.Status.SetIsMainCamVisible(true);
    }

    /// <summary>Puts a part by its upper left corner.</summary>
    public static SceneObject Place(this SceneObject part, SceneObject root, int left, int top, int width, int height)
    {
        root.Add(part.At(left + width / 2f, -top - height / 2f));
        return part;
    }

    /// <summary>From <paramref name="top"/> to the foot of the screen. A button is named by its key, so that a script can tap it.</summary>
    public static SceneObject ButtonList(
        SceneObject root, int top, int width, int rowHeight, IEnumerable<(string Key, string Text, Action Clicked)> entries)
    {
        int height = ScreenHeight - top;
        SceneObject list = Scene.Build(() => Kit.List("List", width, height,
        [
            .. entries.Select((entry, i) =>
                Kit.Button(entry.Key, width, Tone.Wood, entry.Clicked, entry.Text, height: rowHeight).At(0, height / 2f - rowHeight * (i + .5f))),
        ]), root);
        list.Find<Panel>()!.Depth = OverTheMenus + 1;
        return list.Place(root, 0, top, width, height);
    }
}
