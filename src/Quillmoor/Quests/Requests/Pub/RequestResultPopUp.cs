/*
 * Shared base of the windows that show a reward. A derived class calls Form while it builds its
 * layout, which fills the labels declared here, and later writes its own amounts and calls Open.
 * Open fills the common controls, starts the gain of experience, keeps the callback and shows the
 * window. The OK button and the escape key both go through Hide, and the callback waits for
 * OnClosedEvent.
 */
namespace Quillmoor;

/// <summary>What a quest or a commission has paid. It gives the experience itself, as it opens.</summary>
public abstract class RequestResultPopUp : UiWindow
{
    protected const int Inside = QuestIconRow.Width, Gap = 12;

    private const int ShowcaseHeight = 150, HeapSize = 130;

    public Label MainTitleLabel, SubTitleLabel, ConfirmButtonLabel, NoItemLabel;
    public StandardIconDefaultHolders IconArea;
    public UiPlayerExpResult AccountExp;

    /// <summary>Stands in the light when there are no items.</summary>
    public SceneObject GoldHeap;

    /// <summary>Runs however the popup is closed.</summary>
    public Action? OkHandler { get; private set; }

    protected virtual string Headline => ConstString.UI_QuestCompleteTitle;

    public void OnOK() => Hide();

    protected override void OnOpenEvent(bool isByRefresh) => ExternalInputController.Instance?.SetEscapeKeyEvent(OnOK, this);

    protected override void OnClosedEvent() => OkHandler?.Invoke();

    /// <param name="heroes">Shown only where there is no list of items.</param>
    protected void Open(int experience, List<ItemInstance>? items, List<HeroData>? heroes, Action? callback)
    {
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        SubTitleLabel.Text = Headline;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        AccountExp.Init();
        Run(AccountExp.GainExp(experience));
        // A list of items takes precedence even if it is empty; heroes are looked at only when
        // items is null.
        if (items is not null) QuestIconRow.Fill(IconArea, items, (icon, item) => icon.UpdateFrom(item, forDisplay: false));
        else if (heroes is not null) QuestIconRow.Fill(IconArea, heroes, (icon, hero) => icon.UpdateFrom(hero, forDisplay: false));
        // The row's visibility decides the rest, so it is read after the filling: either the icons
        // are seen, or the heap of gold with its text.
        bool hasItems = IconArea.Owner.Active;
        NoItemLabel.Text = hasItems ? "" : ConstString.UI_NoRewardItems;
        NoItemLabel.Owner.Active = GoldHeap.Active = !hasItems;
        // May be null; OnClosedEvent then does nothing.
        OkHandler = callback;
        Show();
    }

    /// <summary>
    /// Lays out the common frame around the caller's purses. It assigns the label fields of this
    /// instance on the way, so it has to be called on the window that is being built.
    /// </summary>
    protected SceneObject Form(params ReadOnlySpan<SceneObject> money) => Kit.WidePopUp(this, close: null,
        Kit.Headline("Done", Inside).Into(out SubTitleLabel),
        Kit.Showcase("Showcase", ShowcaseHeight,
            QuestIconRow.Build("Rewards", out IconArea),
            Kit.Picture("Gold", "heap-3-coin", HeapSize).Taken(out GoldHeap)),
        Kit.Text("Nothing", 23, width: Inside, color: Hue.Second).Into(out NoItemLabel),
        Kit.Horizontal("Money", Gap, money),
        Kit.PlayerExp("Experience", Inside).Into(out AccountExp),
        Kit.Answers(Kit.Answer("OK", Tone.Leaf, OnOK).Into(out ConfirmButtonLabel))).Into(out MainTitleLabel);
}
