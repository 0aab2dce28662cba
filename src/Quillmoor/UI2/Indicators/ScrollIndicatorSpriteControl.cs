namespace Quillmoor;

/// <summary>The two arrows at the ends of a view, which pulse together while there is more in their direction.</summary>
internal sealed class ScrollIndicatorSpriteControl(Sprite iconUpOrLeft, Sprite iconDownOrRight)
{
    private const float AlphaDelta = .02f, AlphaMin = .2f, AlphaMax = 1;

    private float alpha;
    private bool isRising;

    /// <summary>Just inside the ends.</summary>
    public void Place(Area view, bool isVertical)
    {
        float reach = (isVertical ? view.Height : view.Width) / 2 - iconUpOrLeft.Height / 3;
        Vector3 start = isVertical ? new(0, reach, 0) : new(-reach, 0, 0);
        iconUpOrLeft.Owner.LocalPosition = start;
        iconDownOrRight.Owner.LocalPosition = -start;
    }

    /// <summary>Once a frame.</summary>
    public void Pulse(bool towardsStart, bool towardsEnd)
    {
        if (towardsStart || towardsEnd) SetAlpha();
        else (alpha, isRising) = (0, true);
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
        if (isRising && alpha >= AlphaMax) (alpha, isRising) = (AlphaMax, false);
        else if (!isRising && alpha <= AlphaMin) (alpha, isRising) = (AlphaMin, true);
    }
}
