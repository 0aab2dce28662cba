namespace Quillmoor;

/// <summary>Measures a recycling list. More lies in a direction until half of the last cell there can be seen.</summary>
public abstract class ScrollIndicatorChecker(bool isVertical) : ScrollChecker(isVertical)
{
    private float halfCell, toLastMiddle;
    private bool isItemExceeded;

    public void Init(AdvenceListContent list, Panel panel)
    {
        float length = list.CellHeight * list.GetDataLength();
        Measure(panel, length);
        halfCell = list.CellHeight / 2;
        toLastMiddle = length - halfCell;
        isItemExceeded |= toLastMiddle > GetViewSize();
    }

    public bool ScrollUpOrLeftNotiRequired() => Scrolled > halfCell;

    public bool ScrollDownOrRightNotiRequired() => isItemExceeded && Scrolled + GetViewSize() < toLastMiddle;
}

public sealed class ScrollIndicatorVerticalChecker() : ScrollIndicatorChecker(isVertical: true);

public sealed class ScrollIndicatorHorizontalChecker() : ScrollIndicatorChecker(isVertical: false);
