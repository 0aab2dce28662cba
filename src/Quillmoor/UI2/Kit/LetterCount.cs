namespace Quillmoor;

/// <summary>Says in a field how long its text may be, as soon as half of that is typed. It turns red when something has found no room.</summary>
public sealed class LetterCount : SceneComponent
{
    public InputField Field;
    public Label Label;
    private string counted = "";

    protected override void EachFrame()
    {
        Label.Color = Field.HasCut ? Hue.Loss : Hue.Second;
        if (counted == Field.Value) return;
        counted = Field.Value;
        int length = Field.LengthOf(counted);
        Label.Text = length * 2 < Field.Limit ? "" : $"{length}/{Field.Limit}";
    }
}
