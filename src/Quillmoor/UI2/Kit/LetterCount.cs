namespace Quillmoor;

/// <summary>Says in a field how long its text may be, as soon as half of that is typed.</summary>
public sealed class LetterCount : SceneComponent
{
    public InputField Field;
    public Label Label;
    public int Most;
    public Func<string, int> LengthOf;
    private string counted = "";

    protected override void EachFrame()
    {
        if (counted == Field.Value) return;
        counted = Field.Value;
        int length = LengthOf(counted);
        Label.Text = length * 2 < Most ? "" : $"{length}/{Most}";
        Label.Color = length > Most ? Hue.Loss : Hue.Second;
    }
}
