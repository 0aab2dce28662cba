namespace Quillmoor;

/// <summary>Announces what a main quest has unlocked. However it is closed, the quest goes on.</summary>
public sealed partial class UIWinOpenContentConfirm : UiPopUp
{
    public Sprite IconSprite;
    public Label ButtonLabel;
    private Action? okHandler;

    public static UIWinOpenContentConfirm Create(MainQuestSpec spec, Action? handler)
    {
        UIWinOpenContentConfirm window = Push<UIWinOpenContentConfirm>(UiWindowStack.WinPrefabPath_OpenContentConfirm);
        window.TitleLabel.Text = ConstString.UI_Title_Notice;
        window.ButtonLabel.Text = ConstString.Confirm;
        window.IconSprite.SpriteName = spec.OpenContentIcon ?? "";
        window.MessageLabel.Text = BBCodeProcedure.RemoveBBCode(Message(spec));
        window.okHandler = handler;
        window.BindBackKey(window.OnClicked_OK);
        window.Show();
        return window;
    }

    public void OnClicked_OK() => Dismiss(handler: null);

    protected override void OnClosedEvent() => okHandler?.Invoke();

    /// <summary>Empty when the quest names nothing that exists.</summary>
    private static string Message(MainQuestSpec spec)
    {
        GameInstance game = Game;
        string value = spec.OpenContentValue ?? "", format = game.PubRequestDescLang.FindByName(spec.OpenContentText);
        string? name = spec.OpenContentType switch
        {
            MainQuestOpenContentType.Scenario when game.ScenarioDungeonStageSpec.Contains(value) =>
                StageSpecNameProcedure.FindUiName(game.ScenarioDungeonStageSpec[value]),
            MainQuestOpenContentType.Exploration => int.TryParse(value, CultureInfo.InvariantCulture, out int index)
                && game.ExplorationSpec.SpecList.Find(row => row.UniqueIndex == index) is { } region
                ? game.LocationNameLangSpec.FindByName(region.UiNameId) : null,
            MainQuestOpenContentType.Floor => Enum.TryParse(value == "AlchemyRoom" ? nameof(LevelType.Shop) : value, out LevelType type)
                && game.LevelSpec.SpecList.Find(row => row.Type == type) is { } level
                ? game.LevelActorNameLang.FindByName(level.UiId) : null,
            MainQuestOpenContentType.LockContent when game.MainQuestContentLang.Contains(value) => game.MainQuestContentLang.FindByName(value),
            _ => null,
        };
        if (name is null) return "";
        return string.Format(spec.OpenContentType == MainQuestOpenContentType.LockContent ? ConstString.UI_ContentUnlockMsg : format, name);
    }
}
