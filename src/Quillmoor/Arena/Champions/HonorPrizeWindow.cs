/*
 * Lets a winner pick one of several icons and confirm the pick. A derived window builds its layout
 * with Form, fills the icons and calls Offer, which writes the texts, selects an icon and shows
 * the window. Clicks move the selection in SelectedIcon, which OnClickedConfirmButton reads. After
 * the claim, Thank closes the window.
 */
namespace Quillmoor;

/// <summary>A few heroes or things of which a winner chooses one for good.</summary>
public abstract class HonorPrizeWindow : UiWindow
{
    private const int DescriptionHeight = 96;

    public Label TitleLabel, DesctiptionLabel, ConfirmButtonLabel;

    protected StandardIconHandler? SelectedIcon { get; private set; }

    public virtual void OnIconClicked(StandardIconHandler icon, bool isLongPress) => Select(icon);

    /// <summary>Asks once more, and claims.</summary>
    public abstract void OnClickedConfirmButton();

    protected static SceneObject Form(HonorPrizeWindow win, HandlerType kind, out StandardIconDefaultHolders icons)
    {
        SceneObject places = HeroPicker.BuildPlaces(PartyRules.Size, out icons).Scaled(PartyKit.PopUpIconScale);
        icons.IconType = kind;
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            HeroKit.Paragraph("Description", 24, Kit.PopUpInside, DescriptionHeight, out win.DesctiptionLabel),
            Kit.Box("Prizes", Kit.PopUpInside, StandardIconHandler.Size, places),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnClickedConfirmButton).Into(out win.ConfirmButtonLabel))).Into(out win.TitleLabel);
    }

    /// <param name="icons">Already filled.</param>
    protected void Offer(string title, string description, StandardIconDefaultHolders icons)
    {
        TitleLabel.Text = title;
        DesctiptionLabel.Text = description;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        icons.SetClickHandler(OnIconClicked);
        // The first filled icon is chosen beforehand, so the button has something to confirm. If
        // they are all empty, SelectedIcon stays null and the derived windows do nothing on
        // confirming.
        if (icons.Icons.Find(icon => !icon.IsCleared()) is { } first) Select(first);
        Show();
    }

    /// <summary>When the player has read it, the window is gone.</summary>
    protected void Thank(string message, Action? then = null) => UiWinSimpleNotification.CreateA1(message, () =>
    {
        Hide();
        then?.Invoke();
    });

    private void Select(StandardIconHandler icon)
    {
        // Unchecked first, so that a second click on the same icon leaves it checked.
        SelectedIcon?.CheckControl.SetChecked(false);
        SelectedIcon = icon;
        icon.CheckControl.SetChecked(true);
    }
}
