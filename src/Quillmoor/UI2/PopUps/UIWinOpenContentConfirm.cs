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
        GameInstance game = GameInstance.Instance;
        string value = spec.OpenContentValue ?? "", format = game.PubRequestDescLang.FindByName(spec.OpenContentText);
        if (spec.OpenContentType == MainQuestOpenContentType.Scenario) return StageNews(spec, format);
        string? name = spec.OpenContentType switch
        {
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

    /// <summary>
    /// Names the first stage that the quest brings, and what has to be cleared before it. The limit of the account may have moved already:
    /// a restart brings the news again.
    /// </summary>
    private static string StageNews(MainQuestSpec spec, string format)
    {
        GameInstance game = GameInstance.Instance;
        ScenarioDungeonStageSpec last = game.ScenarioDungeonStageSpec[game.MainQuestSpecManager.StageLimitAt(spec.Id, isStarted: false)];
        string name = StageSpecNameProcedure.FindUiName(game.ScenarioDungeonStageSpec.OpenedBeyond(last.UniqueName)!);
        return game.StageClearInfoManager.IsCleared(last) ? string.Format(format, name) : $"{name}\n{StageLocks.WaitFor(last)}";
    }
}
