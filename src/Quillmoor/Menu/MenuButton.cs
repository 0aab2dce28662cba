/*
 * Gives a menu button its parts, marks and layers, for subclasses such as MenuCategory to set up
 * and drive. Build makes the object tree and stores the parts in the component's fields;
 * Initialize and SetDepth write to those parts, so both need Build to have run. EachFrame watches
 * for shop events and calls ShowEvent when one starts or stops.
 */
namespace Quillmoor;

/// <summary>What the categories of the bottom menu and their items have in common.</summary>
public abstract class MenuButton : SceneComponent
{
    /// <summary>Carries the alpha of the whole button.</summary>
    public Sprite Face;
    public Sprite BackgroundSprite, LockSprite;
    public Button Button;
    public Label DisplayNameLabel;
    public QuestNotiIconControl MainQuestNotiControl, NewEventNotiControl;

    /// <summary>Pulses on the shop's buttons while a shop event runs.</summary>
    public Sprite EventTexture;

    private bool isShop;
    /// <summary>
    /// Doubles as the state of the event mark: null means off, and EachFrame compares it with the
    /// running event.
    /// </summary>
    private Tween? pulse;

    public MenuControl ParentMenuControl { get; private set; } = null!;

    /// <summary>Until a main quest opens what lies behind it.</summary>
    public void ShowLock(MainQuestLockContentType content) =>
        LockSprite.Owner.Active = ContentUnlockConditionChecker.IsContentLocked(content, notify: false);

    public void UpdateMainQuestIcon(bool isShown) => Show(MainQuestNotiControl, isShown);

    protected static void Show(QuestNotiIconControl mark, bool isShown)
    {
        if (isShown) mark.Show();
        else mark.Hide();
    }

    /// <summary>Its caption and marks lie just above.</summary>
    protected void SetDepth(int depth)
    {
        // A category's depth of 1000 puts caption, event picture and lock at 1001, and gives 1003
        // and 1002 to each mark.
        BackgroundSprite.Depth = depth;
        DisplayNameLabel.Depth = EventTexture.Depth = LockSprite.Depth = depth + 1;
        MainQuestNotiControl.SetDepth(depth + 3, depth + 2);
        NewEventNotiControl.SetDepth(depth + 3, depth + 2);
    }

    protected void Initialize(MenuControl menu, string name, string picture, bool isShop)
    {
        ParentMenuControl = menu;
        DisplayNameLabel.Text = name;
        BackgroundSprite.SpriteName = picture;
        MedalButton.LeaveRoomAbove(picture, Button.Owner.GetOrAdd<TouchBox>(), MainQuestNotiControl.Owner, NewEventNotiControl.Owner);
        this.isShop = isShop;
    }

    /// <summary>Events begin and end while the inn is open.</summary>
    protected override void EachFrame()
    {
        // The type test binds tighter than the comparison, so this acts on a difference alone: an
        // event without a pulse turns the mark on, a pulse without an event turns it off.
        if (isShop && CashShopDataManager.IsShopEventActivated != pulse is not null) ShowEvent(pulse is null);
    }

    protected static SceneObject Build(MenuButton part, string name, Action clicked)
    {
        SceneObject button = new("Button") { (part.BackgroundSprite = new()), (part.Button = new() { Clicked = clicked }) };
        button.With(new PressMotion { Face = button, Lip = 3 }).With(
            Kit.Text("Label", 25, width: 126, outline: 3).At(0, MedalButton.CaptionY).Into(out part.DisplayNameLabel),
            Kit.Picture("Event", width: 80, height: 25).At(34, -12).Into(out part.EventTexture),
            MedalButton.Padlock(out part.LockSprite),
            MedalButton.QuestMark(out part.MainQuestNotiControl),
            QuestNotiIconControl.Build("New", "badge", out part.NewEventNotiControl).At(MedalButton.MarkX, MedalButton.MarkY));
        // The outer "Face" holds the sprite that MenuControl fades; the button inside it is what
        // PressMotion works on.
        return new(name) { part, new SceneObject("Face") { (part.Face = new()), button } };
    }

    private void ShowEvent(bool isOn)
    {
        // Killed before the field lets go of it, since nothing here could stop the old pulse
        // afterwards.
        pulse?.Kill();
        pulse = isOn ? TweenProcedure.Pulse(EventTexture.Owner) : null;
        EventTexture.SpriteName = isOn ? PaintedWords.Translate("ui_img_shop_event") : "";
    }
}
