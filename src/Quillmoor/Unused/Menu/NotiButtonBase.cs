/*
 * Holds what a notification button needs in the row of a NotiButtonManager: a type and level to be
 * found by, and a flag that ends its slide. Each frame it runs down an optional lifetime and then
 * calls UpdateChild. Most of the virtual methods are empty here, so a button leaves the row
 * through RemoveThisButton only if its class overrides that.
 */
namespace Quillmoor;

/// <summary>One button of the strip of notifications. A kind of button says what a tap does and how it goes away.</summary>
public class NotiButtonBase : SceneComponent
{
    private const string LabelTemplate = "UI2/Noti/NotiButtonDefaultLabel";

    private static readonly Vector3 LabelPosition = new(30, 35, 0);

    public long TargetLevelID;
    public NotiButtonType ButtonType;
    public int UniqueIndex;
    public bool SelfDestroy;
    public float SelfDestroyRemainInS;
    public Sprite? Sprite;

    /// <summary>
    /// Remembered apart from the scene objects, so that a label made later can take it up.
    /// </summary>
    private bool isShow = true;
    private Label? label;

    public enum NotiButtonType
    {
        None,
        Treasure,
        BlackSmithItem,
        RestaurantCompleted,
        Store,
        CommissionCompletet,
        CommissionEvent,
        Hire,
        EmergencyCommissionMessenger,
        PalaceCommissionMessenger,
        PeddlerReturned,
        QuestClear,
        InfiniteDeath,
        LevelUp,
    }

    /// <summary>It has come to rest at its place.</summary>
    public bool IsFixed
    {
        get;
        set
        {
            field = value;
            // Clearing the flag, which lets the button slide again, keeps the last resting place.
            if (value) LastPosition = Owner.Position;
        }
    }

    /// <summary>Where it last came to rest.</summary>
    public Vector3 LastPosition { get; private set; }

    public virtual void RemoveThisButton() { }

    public virtual bool IsShow() => isShow;

    public virtual void Show(bool isShown)
    {
        isShow = isShown;
        Sprite?.Owner.Active = isShown;
        label?.Owner.Active = isShown;
    }

    public virtual void OnClicked() { }

    public virtual void Open() { }

    public virtual void Close() { }

    public void SetText(string text)
    {
        label ??= Templates.Create<Label>(LabelTemplate, Owner)!;
        // A text set while the button is hidden stays hidden until Show.
        label.Owner.At(LabelPosition.X, LabelPosition.Y).Scaled(1).Active = isShow;
        label.Text = text;
    }

    protected virtual void UpdateChild() { }

    protected override void EachFrame()
    {
        if (SelfDestroy)
        {
            SelfDestroyRemainInS -= GameTime.Step;
            // True on each further frame while SelfDestroy is set, so an override of
            // RemoveThisButton must bear repeated calls if the button outlives the first.
            if (SelfDestroyRemainInS <= 0) RemoveThisButton();
        }

        UpdateChild();
    }

    [Layout(LabelTemplate)]
    private static SceneObject LabelLayout() => Kit.Text("Label", 20, color: Hue.White, outline: 2.5f);
}
