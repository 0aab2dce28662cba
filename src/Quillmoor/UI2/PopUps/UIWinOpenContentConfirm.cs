/*
 * Fills a popup from a MainQuestSpec and shows it. The OK button and the back key both go through
 * OnClicked_OK, and the caller's handler runs from OnClosedEvent.
 */
namespace Quillmoor;

/// <summary>Announces what a main quest has unlocked. However it is closed, the quest goes on.</summary>
public sealed partial class UIWinOpenContentConfirm : UiPopUp
{
    public Sprite IconSprite;
    public Label ButtonLabel;
    private Action? okHandler;

    public static UIWinOpenContentConfirm Create(MainQuestSpec spec, Action? handler)
    {
        UIWinOpenContentConfirm window = Push<UIWinOpenContentConfirm>();
        window.TitleLabel.Text = ConstString.UI_Title_Notice;
        window.ButtonLabel.Text = ConstString.Confirm;
        window.IconSprite.SpriteName = spec.OpenContentIcon ?? "";
        window.MessageLabel.Text = BBCodeProcedure.RemoveBBCode(Message(spec));
        window.okHandler = handler;
        window.BindBackKey(window.OnClicked_OK);
        window.Show();
        return window;
    }

    /// <summary>
    /// Passes no handler, because OnClosedEvent already invokes okHandler; handing it over here too
    /// would run it twice.
    /// </summary>
    public void OnClicked_OK() => Dismiss(handler: null);

    protected override void OnClosedEvent() => okHandler?.Invoke();

    /// <summary>Empty when the quest names nothing that exists.</summary>
    private static string Message(MainQuestSpec spec)
    {
        // The format comes from the quest's own text and has the name put into it below;
        // LockContent uses a common format instead.
        string value = spec.OpenContentValue ?? "", format = Game.PubRequestDescLang.FindByName(spec.OpenContentText);
        // Each type reads the value its own way: a stage key, a number matched to UniqueIndex, a
        // LevelType name or a content key. For Floor, "AlchemyRoom" is first turned into "Shop",
        // so it finds the row whose Type is LevelType.Shop. A failed parse or lookup guard gives
        // null.
        string? name = spec.OpenContentType switch
        {
            MainQuestOpenContentType.Scenario when Game.ScenarioDungeonStageSpec.Contains(value) =>
                StageSpecNameProcedure.FindUiName(Game.ScenarioDungeonStageSpec[value]),
            MainQuestOpenContentType.Exploration => int.TryParse(value, CultureInfo.InvariantCulture, out int index)
                && Game.ExplorationSpec.SpecList.Find(row => row.UniqueIndex == index) is { } region
                ? Game.LocationNameLangSpec.FindByName(region.UiNameId) : null,
            MainQuestOpenContentType.Floor => Enum.TryParse(value == "AlchemyRoom" ? nameof(LevelType.Shop) : value, out LevelType type)
                && Game.LevelSpec.SpecList.Find(row => row.Type == type) is { } level
                ? Game.LevelActorNameLang.FindByName(level.UiId) : null,
            MainQuestOpenContentType.LockContent when Game.MainQuestContentLang.Contains(value) => Game.MainQuestContentLang.FindByName(value),
            _ => null,
        };
        if (name is null) return "";
        return string.Format(spec.OpenContentType == MainQuestOpenContentType.LockContent ? ConstString.UI_ContentUnlockMsg : format, name);
    }
}
