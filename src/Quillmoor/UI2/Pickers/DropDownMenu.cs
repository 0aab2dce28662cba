namespace Quillmoor;

/// <summary>A list of actions that opens below a button. Its entries are copies of one button and stand in the order in which they came.</summary>
public sealed class DropDownMenu : SceneComponent
{
    public SceneObject Clickshield;
    public SceneObject ButtonPreset;
    public SceneObject ButtonParentTransform;
    public Label ShowListToggleButtonNameLabel;
    private int currentIndex;

    /// <param name="action">Gets the entry's object.</param>
    public void AddButton(string caption, Action<SceneObject> action)
    {
        SceneObject made = ButtonPreset.Clone(ButtonParentTransform).Into(out Label label).Into(out Button button);
        made.Active = true;
        made.LocalScale = Vector3.One;
        float height = MathF.Round(WidgetBounds.Of(made, made).Height);
        label.Text = caption;
        made.LocalPosition = new(0, -currentIndex++ * height, 0);
        button.ClickedFor = action;
        button.Argument = made;
    }

    public void OnClickShowListToggle() => ShowList(!ButtonParentTransform.Active);

    protected override void Created() => ShowList(false);

    private void ShowList(bool isShown) => Clickshield.Active = ButtonParentTransform.Active = isShown;
}
