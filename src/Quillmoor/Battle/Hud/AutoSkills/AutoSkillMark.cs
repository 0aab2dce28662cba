/*
 * Builds and runs a button with two faces, of which Show displays one and remembers it in
 * isActive. Init must come before the first tap, as it sets the stage type, callbacks and texts
 * and permits control; Activate or Deactivate then picks the face. A tap goes through OnClicked to
 * the callback for the opposite state and on to Send, whose answer stores the choice in the
 * account data. Until then buttonClicked swallows further taps.
 */
namespace Quillmoor;

/// <summary>The switch for automatic skills. The bar follows a tap at once, the account when the server has answered.</summary>
public sealed class AutoSkillMark : SceneComponent
{
    /// <summary>The mark stands so far left of the screen's middle, over which its notice appears.</summary>
    public const int LeftOfMiddle = 290;

    private const int Size = 76, ArrowSize = 62, CaptionFont = 21, NoticeY = 120;

    public SceneObject ActiveGroup, InactiveGroup;
    public Label ActiveLabel, InactiveLabel, SkillBlockedLabel;
    public FadingNotice SkillBlockedLabelTweener;

    private Action? AutoSkillTurnOnCallback, AutoSkillTurnOffCallback;
    private StageType stageType;
    private bool isActive, userControllable, buttonClicked;

    /// <summary>
    /// The active face starts hidden, which matches isActive being false. The notice is a child of
    /// the mark, so moving it right by LeftOfMiddle brings it to the middle of the screen.
    /// </summary>
    public static SceneObject Build(out AutoSkillMark mark)
    {
        mark = new();
        AutoSkillMarkAnimationControl motion = new();
        mark.ActiveGroup = Kit.Picture("On", "round-leaf", Size).With(
            Kit.Picture("Arrow", "refresh_paper", ArrowSize).Taken(out motion.Arrow),
            Caption(Hue.Lamp).Into(out mark.ActiveLabel).Taken(out motion.AutoText)).With(motion).Hidden();
        mark.InactiveGroup = Kit.Picture("Off", "round-wood", Size).With(Caption(Hue.Cream).Into(out mark.InactiveLabel));
        return Kit.Box("AutoSkill", Size, Size, mark.ActiveGroup, mark.InactiveGroup,
            FadingNotice.Build("Notice", out mark.SkillBlockedLabel, out mark.SkillBlockedLabelTweener).At(LeftOfMiddle, NoticeY))
            .With(mark).With(new Button { Clicked = mark.OnClicked });
    }

    public void Init(StageType type, Action callbackOn, Action callbackOff)
    {
        stageType = type;
        AutoSkillTurnOnCallback = callbackOn;
        AutoSkillTurnOffCallback = callbackOff;
        // Frees the button even if an earlier request is still unanswered.
        buttonClicked = false;
        userControllable = true;
        ActiveLabel.Text = InactiveLabel.Text = ConstString.UI_Battle_AutoSkill;
        SkillBlockedLabel.Text = ConstString.UI_AutoSkillBlocked;
    }

    public void Activate() => Show(isOn: true);

    public void Deactivate() => Show(isOn: false);

    public void Hide()
    {
        isActive = userControllable = false;
        ActiveGroup.Active = InactiveGroup.Active = false;
    }

    /// <summary>
    /// Lasts until the next Init, since nothing else permits control again.
    /// </summary>
    public void BlockUserControl() => userControllable = false;

    public void OnClicked()
    {
        if (buttonClicked) return;
        if (!userControllable)
        {
            SkillBlockedLabelTweener.Show();
            return;
        }

        // The callback has to call Activate or Deactivate before it returns, because Send reads
        // isActive only afterwards: from off, it must have become true for TurnOn to be sent.
        buttonClicked = true;
        (isActive ? AutoSkillTurnOffCallback : AutoSkillTurnOnCallback)?.Invoke();
        Send(stageType, isActive);
    }

    private static SceneObject Caption(Color color) => Kit.Title("Label", CaptionFont, width: Size - 6, color: color, outline: 3).At(0, 2);

    private void Show(bool isOn)
    {
        isActive = ActiveGroup.Active = isOn;
        InactiveGroup.Active = !isOn;
    }

    private void Send(StageType type, bool isOn)
    {
        AutoSkillInfo request = new() { StageType = type };
        if (isOn) Game.Network.AutoSkill.TurnOn(request, Store, Fail);
        else Game.Network.AutoSkill.TurnOff(request, Store, Fail);

        // Stores the type and state that were sent, not the fields, which may have changed since.
        void Store()
        {
            buttonClicked = false;
            Game.PlayerData.AccountData.SetAutoSkillFlag(type, isOn);
        }

        FailoverActions Fail(ServerFailureType failure)
        {
            FailoverActions action = Game.NetworkEnvironment.DefaultFailOver(failure);
            // On a retry the answer is still to come, so the button stays locked; any other action
            // frees it.
            buttonClicked = action == FailoverActions.Retry;
            return action;
        }
    }
}
