namespace Quillmoor;

/// <summary>The two arrows at the ends of a view, which pulse together while there is more in their direction.</summary>
internal sealed class ScrollIndicatorSpriteControl(Sprite iconUpOrLeft, Sprite iconDownOrRight)
{
    private const float AlphaDelta = .02f, AlphaMin = .2f, AlphaMax = 1, EdgeGap = 12;

    private float alpha;
    private bool isRising;

    /// <summary>At the ends of the edge where a scroll bar would be, clear of what the view shows.</summary>
    public void Place(Area view, bool isVertical)
    {
        float size = iconUpOrLeft.Height, reach = ((isVertical ? view.Height : view.Width) - size) / 2;
        float beside = (isVertical ? view.Width : -view.Height) / 2 + (isVertical ? EdgeGap : -EdgeGap);
        iconUpOrLeft.Owner.LocalPosition = isVertical ? new(beside, reach, 0) : new(-reach, beside, 0);
        iconDownOrRight.Owner.LocalPosition = isVertical ? new(beside, -reach, 0) : new(reach, beside, 0);
    }

    /// <summary>Once a frame.</summary>
    public void Pulse(bool towardsStart, bool towardsEnd)
    {
        if (towardsStart || towardsEnd)
        {
            SetAlpha();
        }
        else
        {
            alpha = 0;
            isRising = true;
        }

        iconUpOrLeft.Owner.Active = towardsStart;
        iconDownOrRight.Owner.Active = towardsEnd;
        iconUpOrLeft.Alpha = iconDownOrRight.Alpha = alpha;
    }

    /// <summary>The next pulse begins at the faintest visible.</summary>
    public void ResetIndicators()
    {
        Pulse(false, false);
        isRising = false;
    }

    private void SetAlpha()
    {
        alpha += isRising ? AlphaDelta : -AlphaDelta;
        if (isRising && alpha >= AlphaMax)
        {
            alpha = AlphaMax;
            isRising = false;
        }
        else if (!isRising && alpha <= AlphaMin)
        {
            alpha = AlphaMin;
            isRising = true;
        }
    }
}
