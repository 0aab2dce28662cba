namespace Quillmoor;

/// <summary>What a main quest has paid. It gives the experience itself, as it opens.</summary>
public sealed partial class UiWinPopUpPubMainQuestResult : UiWindow
{
    public List<SceneObject> RewardIcons = [];
    public Label MainTitleLabel, SubTitleLabel, ConfirmButtonLabel, NoItemLabel, GemValue, GoldValue, MileageValue;
    public SceneObject IconArea;
    public UiPlayerExpResult AccountExp;

    public Action? OkHandler { get; private set; }

    public static UiWinPopUpPubMainQuestResult Create(
        ClearMainQuestResultInfo info, List<ItemInstance>? items, List<HeroData>? heroes, Action? callback)
    {
        UiWinPopUpPubMainQuestResult window =
            MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopUpPubMainQuestResult>(UiWindowStack.WinPrefabPath_PopUpPubMainQuestResult);
        window.Fill(info);
        if (items is not null) window.ShowRewards(items, (icon, item) => icon.UpdateFrom(item, forDisplay: false));
        else if (heroes is not null) window.ShowRewards(heroes, (icon, hero) => icon.UpdateFrom(hero, forDisplay: false));
        window.OkHandler = callback;
        window.Show();
        return window;
    }

    public void OnOK() => Hide();

    protected override void OnOpenEvent(bool isByRefresh) => ExternalInputController.Instance?.SetEscapeKeyEvent(OnOK, this);

    /// <summary>However it is closed, the story goes on.</summary>
    protected override void OnClosedEvent() => OkHandler?.Invoke();

    private void Fill(ClearMainQuestResultInfo info)
    {
        GameInstance.Instance.GlobalEffectSoundManager.PlayResultPopUpSound();
        MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        SubTitleLabel.Text = ConstString.UI_QuestCompleteTitle;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        GemValue.Text = $"{info.RewardMoneys[CostType.Gem]:#,##0}";
        GoldValue.Text = $"{info.RewardMoneys[CostType.Gold]:#,##0}";
        MileageValue.Text = $"{info.RewardMoneys[CostType.Mileage]:#,##0}";
        AccountExp.Init();
        Run(AccountExp.GainExp(info.RewardAccountExp));
    }

    private void ShowRewards<T>(List<T> rewards, Action<StandardIconHandler, T> show)
    {
        int count = Math.Min(rewards.Count, RewardIcons.Count);
        IconArea.Active = count > 0;
        NoItemLabel.Text = count > 0 ? "" : ConstString.UI_NoRewardItems;
        for (int i = 0; i < count; i++)
        {
            RewardIcons[i].LocalPosition = new((i - (count - 1) / 2f) * IconPitch, 0, 0);
            show(StandardIconHandler.CreateIconObjectUnder(RewardIcons[i]), rewards[i]);
        }
    }
}
