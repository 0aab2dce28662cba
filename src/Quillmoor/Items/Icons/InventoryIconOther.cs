namespace Quillmoor;

public delegate void InventoryIconOtherEventDelegate(InventoryIconOther icon, bool isLongPress);

/// <summary>A slot for a picture by its name: a guild logo or a flag.</summary>
public sealed class InventoryIconOther : InventoryIcon<string>
{
    public event InventoryIconOtherEventDelegate? Clicked;

    protected override HandlerType Kind => HandlerType.Other;

    protected override string? Shown => IconHandler.OtherItemIconControl.CurrentTextureName is { Length: > 0 } name ? name : null;

    protected override void Show(InventoryIconContext<string> context) => IconHandler.OtherItemIconControl.UpdateFromTextureName(context.TargetData!);

    protected override void RaiseClicked(bool isLongPress) => Clicked?.Invoke(this, isLongPress);
}
