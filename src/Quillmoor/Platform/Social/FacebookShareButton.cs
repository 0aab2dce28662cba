/*
 * Runs one share at a time, from the click to its outcome. A click opens the window for the
 * message, whose text goes to FacebookShareAPIControl; that waits for IsAbleToTakeScreenShot,
 * takes the picture and posts it. Either OnShareSuccess or OnCanceled ends the run and frees the
 * button again.
 */
namespace Quillmoor;

/// <summary>Lets the player share a picture of a lucky result. The result's window shows it, and says when the picture may be taken.</summary>
public sealed class FacebookShareButton : SceneComponent
{
    public SceneObject Contents;
    public Label ShareButtonLabel, DescriptionLabel;

    private readonly FacebookShareAPIControl fbShareAPIControl = new();
    /// <summary>
    /// True from the click until success or cancellation, so further clicks can't start a second
    /// share meanwhile. Each path that ends a share has to reset it.
    /// </summary>
    private bool isProcessing;

    public bool IsAbleToTakeScreenShot { get; private set; }

    /// <param name="outline">For anything but paper.</param>
    public static SceneObject Build(string name, int width, float outline = 0)
    {
        FacebookShareButton button = new();
        return Kit.Group(name, Kit.Vertical("Contents", 6,
            Kit.Text("Description", 21, width: width, outline: outline).Into(out button.DescriptionLabel),
            Kit.Button("Share", 220, Tone.Sky, button.ShareButtonClicked, height: 62).Into(out button.ShareButtonLabel))
            .Taken(out button.Contents)).With(button);
    }

    public void Init(FacebookShareType type)
    {
        Hide();
        ShareButtonLabel.Text = ConstString.UI_Facebook_ShareButtonLabel;
        // A type without a text of its own gets an empty description.
        DescriptionLabel.Text = type switch
        {
            FacebookShareType.GachaHero => ConstString.UI_Facebook_ShareGachaHeroResult,
            FacebookShareType.GachaEquip => ConstString.UI_Facebook_ShareGachEquipResult,
            FacebookShareType.ItemCraftOverGrade5 => ConstString.UI_Facebook_ShareGrade5ItemCraftResult,
            FacebookShareType.ItemCraftSRQuality => ConstString.UI_Facebook_ShareSRItemCraftResult,
            _ => "",
        };
    }

    public void Show() => Contents.Active = true;

    /// <summary>
    /// Switches only the contents; the group that carries this component stays as it is.
    /// </summary>
    public void Hide() => Contents.Active = false;

    /// <summary>
    /// Has to come after the click, which resets the flag; until then the screenshot routine keeps
    /// waiting frame by frame.
    /// </summary>
    public void SetAbleToTakeScreenShot() => IsAbleToTakeScreenShot = true;

    public void ShareButtonClicked()
    {
        if (isProcessing) return;
        isProcessing = true;
        IsAbleToTakeScreenShot = false;
        UiWinFacebookShareMsgEnter.Create(message => fbShareAPIControl.TryShare(message, OnShareSuccess, this), OnCanceled);
    }

    public void OnShareSuccess(string place)
    {
        isProcessing = false;
        // The result's window may have gone while the picture was being posted, and then there is
        // nothing left to hide.
        if (this.Exists()) Hide();
        // The place can be a file path, so its characters must be shown as they are and not read
        // as markup.
        UiWinSimpleNotification.CreateA1($"{ConstString.UI_Facebook_ShareImageSuccess}\n{place}").MessageLabel.ReadsMarkup = false;
    }

    public void OnCanceled() => isProcessing = false;
}
