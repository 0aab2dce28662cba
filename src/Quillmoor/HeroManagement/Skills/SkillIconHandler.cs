/*
 * Holds the picture, level label and tap handling for skill icons, while subclasses supply the
 * template, the data and the details window. Build assembles the objects, CreateUnder places an
 * instance, and Started connects the drag view's clicks to OnClicked, which passes them to
 * OnClickedEvent. SetDefaultClickEvents replaces whatever callback was there and treats short and
 * long presses alike.
 */
namespace Quillmoor;

/// <summary>What the icons of active and passive skills share: a picture, a level and a tap.</summary>
public abstract class SkillIconHandler : SceneComponent
{
    public const int Size = 88;

    private const int PictureSize = 78;

    public SceneObject Contents;
    public UITexture IconTexture;
    public Label SkillLevelLabel;
    public Action<SceneObject, bool>? OnClickedEvent;

    protected int SkillLevel { get; set; }

    protected string LevelText => ShortLevel.Of(SkillLevel);

    public void Show() => Contents.Active = true;

    /// <summary>
    /// Switches off the contents but not the owner, whose touch box lies outside them.
    /// </summary>
    public void Hide() => Contents.Active = false;

    public virtual void SetIconTexutre(string textureName) => Game.SkillIconTextureResourceManager.SetTexture(IconTexture, textureName);

    /// <summary>A tap opens the skill's details from now on.</summary>
    public void SetDefaultClickEvents() => OnClickedEvent = (_, _) => OpenDetails();

    public void OnClicked(SceneObject source, bool isLongPress)
    {
        // A hidden icon can still be touched, so taps are dropped here while its contents are off.
        if (Contents.Active) OnClickedEvent?.Invoke(source, isLongPress);
    }

    protected abstract void OpenDetails();

    /// <summary>
    /// Without a ClickOnDragViewHandler on the owner nothing is subscribed, and taps do not reach
    /// OnClicked.
    /// </summary>
    protected override void Started() => Owner.Get<ClickOnDragViewHandler>()?.OnClickedEvent += OnClicked;

    protected static T CreateUnder<T>(SceneObject parent, string template) where T : SkillIconHandler
    {
        T icon = CommonProcedure.CreateInstanceUnder<T>(parent, template)!;
        icon.Owner.LocalScale = Vector3.One;
        icon.Owner.LocalPosition = default;
        return icon;
    }

    protected SceneObject Build(string name, SceneObject ground, SceneObject cover)
    {
        const int levelFont = 19;
        // The level comes after the cover, so that a veil over the picture does not hide the
        // number.
        Contents = Kit.Group("Contents",
            ground,
            new SceneObject("Picture") { (IconTexture = new() { Width = PictureSize, Height = PictureSize }) },
            cover,
            Kit.Text("Level", levelFont, width: PictureSize, pivot: Pivot.Right, color: Hue.White, outline: 3)
                .Against(Pivot.BottomRight, PictureSize, PictureSize, margin: 2).Into(out SkillLevelLabel));
        return new(name) { new TouchBox { Width = Size, Height = Size }, this, new ClickOnDragViewHandler(), Contents };
    }
}
