namespace Quillmoor;

/// <summary>A number between two limits that a plus and a minus button change by one. A button at its limit looks off.</summary>
public sealed class ValueSelector : SceneComponent
{
    public Sprite PlusButtonSprite, MinusButtonSprite;
    private int minCount, maxCount;

    public event Action<int>? OnCountChanged;

    /// <summary>Setting it changes nothing else.</summary>
    public int CurrentCount { get; set; }

    /// <summary>The handler becomes the only one, and is not called yet.</summary>
    public void Init(int minCount, int maxCount, int currentCount, Action<int>? onCountChanged)
    {
        OnCountChanged = null;
        Refresh(minCount, maxCount, currentCount);
        OnCountChanged = onCountChanged;
    }

    /// <summary>Tells the count even if it has stayed the same. Where the limits cross, the lower one holds.</summary>
    public void Refresh(int minCount, int maxCount, int currentCount)
    {
        this.minCount = minCount;
        this.maxCount = maxCount;
        ChangeTo(Math.Max(minCount, Math.Min(maxCount, currentCount)));
    }

    public void OnPlusButtonClicked()
    {
        if (CurrentCount < maxCount) StepTo(CurrentCount + 1);
    }

    public void OnMinusButtonClicked()
    {
        if (CurrentCount > minCount) StepTo(CurrentCount - 1);
    }

    private void StepTo(int count)
    {
        UiSoundManager.Instance?.PlayTick();
        ChangeTo(count);
    }

    private void ChangeTo(int count)
    {
        CurrentCount = count;
        if (count > minCount) ButtonSpriteProcedure.SetSubtractionButtonSprite(MinusButtonSprite);
        else ButtonSpriteProcedure.SetSubtractionButtonDisableSprite(MinusButtonSprite);
        if (count < maxCount) ButtonSpriteProcedure.SetTopbarBuyButtonSprite(PlusButtonSprite);
        else ButtonSpriteProcedure.SetTopbarBuyButtonDisableSprite(PlusButtonSprite);
        OnCountChanged?.Invoke(count);
    }
}
