/*
 * Shows an enemy's face with a check overlay and leaves decisions about taps to its owner.
 * UpdateFrom fills the icon and asks the owner whether it may be tapped, which also sets the
 * face's color. Started connects the icon to the tap handler on its own object, if there is one. A
 * tap then asks the owner again before it is passed on, so a refusal holds even if the icon has
 * not been refreshed.
 */
namespace Quillmoor;

public interface InventoryEnemyIconClickHandlerInterface
{
    /// <summary>
    /// Asked at each fill with an owner and again at a tap on an enabled icon, so an answer should
    /// not count on being asked once.
    /// </summary>
    bool CanClickHeroButton(InventoryEnemyIconHandler iconHandler);

    void OnHeroClicked(InventoryEnemyIconHandler iconHandler, bool isLongPress);
}

/// <summary>A small icon for a kind of enemy. Its owner decides whether it can be tapped.</summary>
public sealed class InventoryEnemyIconHandler : SceneComponent
{
    private static readonly Color Disabled = new(.5f, .5f, .5f);

    public Label? LevelLabel;
    public Label? AccumLabel;
    public Label DebugIdLabel;
    public Sprite FaceSprite;
    public Label StateLabel;
    public Sprite OverlaySprite;
    private InventoryEnemyIconClickHandlerInterface? clickHandler;
    private bool isButtonEnabled;

    /// <summary>Kept for the owner; the label always says level 1.</summary>
    public int BaseLevel { get; private set; }

    public HeroSpec? TargetHeroSpec { get; private set; }

    public bool IsChecked { get; private set; }

    public bool IsButtonEnabled
    {
        get => isButtonEnabled;
        set
        {
            isButtonEnabled = value;
            FaceSprite.Color = value ? Color.White : Disabled;
        }
    }

    public void UpdateFrom(InventoryEnemyIconClickHandlerInterface? owner, HeroSpec? heroSpec, int baseLevel)
    {
        if (heroSpec is null)
        {
            SetEmpty();
            return;
        }

        clickHandler = owner;
        BaseLevel = baseLevel;
        TargetHeroSpec = heroSpec;
        SetChecked(false);
        UpdateStateLabel(heroSpec);
        FaceSprite.SpriteName = heroSpec.FaceIconName;
        LevelLabel?.Text = "Lv1";
        DebugIdLabel.Text = "inactive";
        // Without an owner the field is set directly, so the face keeps its color instead of
        // turning gray. An owner is asked last, when the icon already holds the new hero and level
        // and is unchecked.
        if (owner is null) isButtonEnabled = false;
        else IsButtonEnabled = owner.CanClickHeroButton(this);
    }

    public void SetEmpty()
    {
        // Without a handler no tap gets through, whatever isButtonEnabled still says.
        clickHandler = null;
        FaceSprite.SpriteName = "Icon_Blank";
        DebugIdLabel.Text = StateLabel.Text = "";
        LevelLabel?.Text = "";
        AccumLabel?.Text = "";
        OverlaySprite.Owner.Active = false;
    }

    /// <summary>Enemies have no states.</summary>
    public void UpdateStateLabel(HeroSpec heroSpec) => StateLabel.Text = "";

    /// <summary>
    /// Overlay and flag change together here, so the check is best set through this method.
    /// </summary>
    public void SetChecked(bool value) => OverlaySprite.Owner.Active = IsChecked = value;

    public void ToggleCheckState() => SetChecked(!IsChecked);

    public void clickOn_OnClickedEvent(SceneObject source, bool isLongPress)
    {
        // The comparison with true makes a missing handler count as a refusal.
        if (isButtonEnabled && clickHandler?.CanClickHeroButton(this) == true) clickHandler.OnHeroClicked(this, isLongPress);
    }

    /// <summary>
    /// An object without a tap handler still shows its icon but hears no taps.
    /// </summary>
    protected override void Started() => Owner.Get<ClickOnDragViewHandler>()?.OnClickedEvent += clickOn_OnClickedEvent;
}
