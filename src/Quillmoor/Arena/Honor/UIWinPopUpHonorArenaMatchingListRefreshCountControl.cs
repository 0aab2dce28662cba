/*
 * Offers to replace the rivals, either free or for gems. ShowChoice picks one of two groups by the
 * free count stored in the account, and while that count is zero EachFrame runs the countdown to
 * the next free refresh. When the time is up, AskServer fetches the new count and the choice is
 * shown again. A successful refresh updates the account and raises OnRefresh, so listeners should
 * subscribe and then call Initialize once.
 */
namespace Quillmoor;

/// <summary>Brings other rivals: a few times for nothing, and for gems until the next free time has come back.</summary>
public sealed class UIWinPopUpHonorArenaMatchingListRefreshCountControl : SceneComponent
{
    private const int Height = 66, ButtonWidth = 210, Gap = 14, Font = 22;
    /// <summary>
    /// Caption and number share what the button and four gaps of 14 leave: two gaps lie between the
    /// three parts, two remain as margin.
    /// </summary>
    private const int WordsWidth = (PartyKit.Inside - ButtonWidth - Gap * 4) / 2;

    public SceneObject FreeRefreshGroup, RefreshByGemGroup;
    public Label FreeRefreshLabel, FreeRefreshCountLabel, FreeRefreshButtonLabel;
    public Label RefreshRemainTimeDescLabel, RefreshRemainTimeLabel, RefreshButtonLabel;
    /// <summary>
    /// The first is true while no free refresh is left and the countdown has to run, the second
    /// while a question to the server is open.
    /// </summary>
    private bool needUpdate, isAsking;

    /// <summary>The server has other rivals now.</summary>
    public event Action? OnRefresh;

    private static AccountData Account => Game.PlayerData.AccountData;

    private static int GemCost => Game.QuillmoorConstantSpecManager.Constants.HonorArenaMatchingListRefreshCostGem;

    /// <summary>
    /// Both groups lie in the same card and call the same handler; only one of them is active at a
    /// time.
    /// </summary>
    public static SceneObject Build(out UIWinPopUpHonorArenaMatchingListRefreshCountControl control)
    {
        control = new();
        return Kit.Card("Refresh", PartyKit.Inside, Height + Gap,
            Choice("Free", control.OnClickedRefreshButton, icon: "", out control.FreeRefreshLabel, out control.FreeRefreshCountLabel,
                out control.FreeRefreshButtonLabel).Taken(out control.FreeRefreshGroup),
            Choice("ForGems", control.OnClickedRefreshButton, Kit.IconOf(CostType.Gem), out control.RefreshRemainTimeDescLabel,
                out control.RefreshRemainTimeLabel, out control.RefreshButtonLabel).Taken(out control.RefreshByGemGroup)).With(control);
    }

    public void Initialize()
    {
        ShowChoice();
        // The stored count is shown at once, but below the maximum it may have grown since, so the
        // server is asked. A full count can't grow.
        if (Account.HonorArenaFreeMatchingListRefreshCount < HonorArenaRules.MaxFreeRefreshes) AskServer();
    }

    public void OnClickedRefreshButton()
    {
        // Decided by the count at the moment of the click, not by the group on show. Gems are
        // spent only after the player confirms.
        if (Account.HonorArenaFreeMatchingListRefreshCount > 0) RefreshMatching();
        else UiWinSimpleConfirmUseGem.Create(GemCost, ConstString.UI_HonorArena_RefreshMathchingListWithGem, RefreshMatching, cancelHandler: null);
    }

    public void RefreshMatching() => Game.Network.HonorArena.RefreshMatching(
        result =>
        {
            // The account is updated before the check below, so count and gems are right even when
            // the window has closed in the meantime.
            Account.SetHonorArenaFreeRefreshCountInfo(result.ResultFreeRefreshCount, result.NextRefreshTime);
            // The server sends the gems that remain, while Pay takes the amount spent: 500 held
            // and 470 left give 30, and a free refresh gives 0.
            AccountProcedure.Pay(CostType.Gem, (int)(Account.GemCount - result.ResultGem));
            if (!this.Exists()) return;
            ShowChoice();
            OnRefresh?.Invoke();
        },
        failure =>
        {
            // A lack of gems gets its own popup and ends there; other failures take the default
            // course.
            if (failure != ServerFailureType.NotEnoughGem) return FailoverActions.RunDefaultFailover;
            CommonProcedure.CreateNotEnoughGemPopUp();
            return FailoverActions.NONE;
        });

    protected override void EachFrame()
    {
        if (!needUpdate) return;
        TimeSpan left = Account.HonorArenaNextFreeMatchingListRefreshCountRefillTime - TimeManager.Now;
        // Once the time has passed this is reached in each frame until an answer arrives; isAsking
        // keeps it to one request.
        if (left < TimeSpan.Zero) AskServer();
        else RefreshRemainTimeLabel.Text = DurationUIProcedure.GetDurationLabel(left);
    }

    /// <summary>Once at a time. After a refusal, only the next window asks again.</summary>
    private void AskServer()
    {
        if (isAsking) return;
        isAsking = true;
        Game.NetworkEnvironment.InBackground(() => Game.Network.HonorArena.CheckFreeRefreshCount(check =>
        {
            isAsking = false;
            Account.SetHonorArenaFreeRefreshCountInfo(check.Count, check.NextRefreshTime);
            // The count is kept in any case, but the labels may be gone by now.
            if (this.Exists()) ShowChoice();
        }));
    }

    private static SceneObject Choice(string name, Action clicked, string icon, out Label caption, out Label number, out Label button) =>
        Kit.Horizontal(name, Gap,
            Kit.Text("Caption", Font, width: WordsWidth, height: Height, pivot: Pivot.Left).Into(out caption),
            Kit.Title("Number", Font, width: WordsWidth, color: Hue.Heading).Into(out number),
            Kit.Button("RefreshButton", ButtonWidth, Tone.Sky, clicked, icon: icon, height: Height).Into(out button));

    private void ShowChoice()
    {
        int free = Account.HonorArenaFreeMatchingListRefreshCount;
        // Switches the groups and the countdown together: with one free refresh or more, EachFrame
        // has nothing to do.
        needUpdate = free < 1;
        FreeRefreshGroup.Active = !needUpdate;
        RefreshByGemGroup.Active = needUpdate;
        FreeRefreshLabel.Text = ConstString.UI_HonorArena_FreeRefresh;
        FreeRefreshCountLabel.Text = $"{free}/{HonorArenaRules.MaxFreeRefreshes}";
        RefreshRemainTimeDescLabel.Text = ConstString.UI_HonorArena_FreeRefreshRemainTime;
        FreeRefreshButtonLabel.Text = RefreshButtonLabel.Text = ConstString.UI_HonorArena_Refresh;
    }
}
