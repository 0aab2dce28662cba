namespace Quillmoor;

// Bright or dimmed. A state label that shows why something can't be used owns the colour.
public sealed partial class StandardIconHandler
{
    public event Action<StandardIconHandler>? ButtonColorStatusChanged;

    public bool IsButtonColorActive { get; set; } = true;

    private bool HasAbnormalState => HeroStateLabelControl.HasAbnormalState || ItemStateLabelControl.HasAbnormalState;

    public void SetButtonColorForActive()
    {
        if (!HasAbnormalState) SetbuttonColorActiveInForce();
    }

    public void SetButtonColorForUnactive()
    {
        if (!HasAbnormalState) SetButtonColorUnactiveInForce();
    }

    public void SetbuttonColorActiveInForce()
    {
        ChangeColor(true);
        ShowVeil();
    }

    public void SetButtonColorUnactiveInForce()
    {
        ChangeColor(false);
        ShowVeil();
    }

    /// <summary>What is chosen keeps its colours, also where a list no longer lets it be chosen.</summary>
    internal void ShowVeil()
    {
        if (IsButtonColorActive || CheckControl.IsChecked) Fader.Hide();
        else Fader.Show();
    }

    private void ChangeColor(bool isActive)
    {
        if (IsButtonColorActive == isActive) return;
        IsButtonColorActive = isActive;
        ButtonColorStatusChanged?.Invoke(this);
    }
}
