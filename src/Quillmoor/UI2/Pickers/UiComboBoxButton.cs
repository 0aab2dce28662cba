namespace Quillmoor;

/// <summary>One choice in the list of a combo box.</summary>
public sealed class UiComboBoxButton : SceneComponent
{
    public UiComboBox TargetComboBox;
    public UiComboBox.ButtonType ButtonType;
    public Label ButtonLabel;

    public void OnButtonClicked() => TargetComboBox.SelectButton(ButtonType);

    protected override void Created() => ButtonLabel.Text = UiComboBox.ConvertUiString(ButtonType);
}
