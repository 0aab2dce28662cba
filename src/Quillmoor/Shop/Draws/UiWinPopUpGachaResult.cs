/*
 * Plays the result of a draw as card flips that call each other through callbacks. A subclass
 * calls OfferAgain if it wants that button and then Reveal, which stores the prizes and shows the
 * window; OnOpenEvent starts the turning. Grid cards run through MultipleGachaAnimation and
 * CountCard, a lone card or the bonus through SingleGachaAnimation and FlipIcon, and both ways end
 * in ShowButtons. The counters are not set back, so call Reveal once for a window.
 */
namespace Quillmoor;

/// <summary>
/// Turns the cards of a draw one after the other. Rare ones spin face down until all are dealt, the bonus comes last, and only then the buttons.
/// </summary>
public abstract partial class UiWinPopUpGachaResult : UiWindow
{
    private const float TurnSeconds = .2f, FinalTurnSeconds = .8f;

    public Label TitleLabel, ConfirmButtonText, AgainButtonText, AgainCostLabel, BonusLabel;
    public GachaCard OnceResultIcon, BonusResultIcon;
    public List<GachaCard> MultipleResultIcon = [];
    public SceneObject AgainButtonObject, ConfirmButtonObject, IconClickShield, SingleTable, SetTable;
    public Sprite CostIcon;
    public FacebookShareButton FBShareButton;

    private GachaPrize[] prizes = [];
    /// <summary>
    /// Cards in the grid, 0 for a lone card, and how many of them have been counted face up.
    /// </summary>
    private int gridCount, animationDoneCount;
    private bool allIconDisplayed, canShare;
    private Action? again;

    /// <summary>All cards are face up, and the buttons are there.</summary>
    public bool IsRevealed { get; private set; }

    public override bool IsPresenting => !IsRevealed;

    public override bool IsLeftToPlayer => true;

    public void OnConfirmButtonClicked() => OnButtonClicked_Base_Close();

    public void OnClickAgain()
    {
        if (again is null || CurrentState != WindowState.Open) return;
        OnButtonClicked_Base_Close();
        again();
    }

    /// <summary>Adds a button for another draw like this one. What can't be bought has none.</summary>
    protected void OfferAgain(CostType currency, int price, Action buy)
    {
        CostIcon.SpriteName = Kit.IconOf(currency);
        AgainCostLabel.Text = $"{price:n0}";
        again = buy;
    }

    protected void OfferAgain(CashShopSpec product) =>
        OfferAgain(product.PriceType, CashShopHelper.PriceOf(product), () => CashShopConfirmBuyingProcedure.ConfirmBuying(product));

    /// <summary>Shows the window; the cards turn as soon as it is open.</summary>
    /// <param name="drawn">At least one, and no more than the layout has cards.</param>
    /// <param name="lastIsBonus">Of several.</param>
    /// <param name="shareType">Null for a result that is not for sharing.</param>
    protected void Reveal(string title, IEnumerable<GachaPrize> drawn, bool lastIsBonus, FacebookShareType? shareType)
    {
        prizes = [.. drawn];
        // Eleven prizes with a bonus give 10, ten without one give 10, and a lone prize gives 0
        // even when lastIsBonus is true.
        gridCount = prizes.Length == 1 ? 0 : prizes.Length - (lastIsBonus ? 1 : 0);
        // Sharing takes both a share type and a prize of Grade4 or better, so the default passed
        // to Init below belongs to a button that stays hidden.
        canShare = shareType is not null && prizes.Any(prize => prize.Grade >= Rarity.Grade4);
        TitleLabel.Text = title;
        ConfirmButtonText.Text = ConstString.Confirm;
        AgainButtonText.Text = ConstString.UI_Gacha_OneMoreHireText;
        BonusLabel.Text = ConstString.UI_GachaBonusDesc;
        FBShareButton.Init(shareType ?? default);
        LayTable();
        ExternalInputController.Instance?.SetEscapeKeyEvent(OnBackKey, this);
        Game.Run(PrepareCards());
        Show();
    }

    protected override void OnOpenEvent(bool isByRefresh)
    {
        // A refresh must not start the sequence again, or cards would be counted twice.
        if (isByRefresh) return;
        if (gridCount == 0) SingleGachaAnimation(OnceResultIcon, prizes[0], isBonus: false);
        else MultipleGachaAnimation(0, runNextSequence: true);
    }

    protected override void OnShowAgainAnimationDone() => FBShareButton.SetAbleToTakeScreenShot();

    /// <summary>One a frame, far ahead of their turning.</summary>
    private IEnumerator<Wait> PrepareCards()
    {
        for (int i = 0; i < prizes.Length && this.Exists(); i++)
        {
            GachaCard card = i < gridCount ? MultipleResultIcon[i] : gridCount == 0 ? OnceResultIcon : BonusResultIcon;
            card.Prepare(prizes[i]);
            yield return Wait.Frame;
        }
    }

    private void OnBackKey()
    {
        // While cards still turn and this window is on top, the key is swallowed; otherwise it
        // goes on to the game.
        if (IsRevealed || WindowStack.Peek() != this) Game.OnEscapeKeyPressed();
    }

    private void SingleGachaAnimation(GachaCard card, GachaPrize prize, bool isBonus)
    {
        card.Deal(prize);
        if (isBonus) card.Flip.Shake(() => FlipIcon(card, prize));
        else FlipIcon(card, prize);
    }

    private void FlipIcon(GachaCard card, GachaPrize prize) => card.Flip.FlipUpdateFrom(TurnSeconds, 0, _ => card.ShowFace(prize), _ =>
    {
        card.TrySetGradeEffect(prize);
        ShowButtons();
    });

    private void MultipleGachaAnimation(int index, bool runNextSequence)
    {
        GachaCard card = MultipleResultIcon[index];
        GachaPrize prize = prizes[index];
        // Read once as the turn starts, so both callbacks below agree even if the flag changes
        // meanwhile.
        bool isFinal = allIconDisplayed, turnsUp = isFinal || !prize.KeepsSuspense;
        card.Deal(prize);
        card.Flip.FlipUpdateFrom(isFinal ? FinalTurnSeconds : TurnSeconds, 0, OnEdge, OnTurned);

        void OnEdge(SceneObject _)
        {
            if (turnsUp) card.ShowFace(prize);
            else card.Glow(Hue.Butter);
        }

        void OnTurned(SceneObject _)
        {
            // A card in suspense turns again without runNextSequence, since its first turn alone
            // moves on to the next card. If the last card is in suspense, its second turn starts
            // before the flag is set and is still a short one; the third shows the face.
            if (turnsUp) CountCard(card, prize);
            else MultipleGachaAnimation(index, runNextSequence: false);
            if (index == gridCount - 1) allIconDisplayed = true;
            else if (runNextSequence) MultipleGachaAnimation(index + 1, runNextSequence: true);
        }
    }

    private void CountCard(GachaCard card, GachaPrize prize)
    {
        card.TrySetGradeEffect(prize);
        // A card comes here once, when its face is up. With a grid of 10 the first nine return,
        // and the tenth brings on the bonus or the buttons.
        if (++animationDoneCount < gridCount) return;
        if (gridCount < prizes.Length) SingleGachaAnimation(BonusResultIcon, prizes[^1], isBonus: true);
        else ShowButtons();
    }

    private void ShowButtons()
    {
        IconClickShield.Active = false;
        ConfirmButtonObject.Active = true;
        AgainButtonObject.Active = again is not null;
        // A confirm button that stands alone moves to X 0.
        if (again is null) ConfirmButtonObject.LocalPosition = ConfirmButtonObject.LocalPosition with { X = 0 };
        if (canShare) FBShareButton.Show();
        IsRevealed = true;
    }
}
