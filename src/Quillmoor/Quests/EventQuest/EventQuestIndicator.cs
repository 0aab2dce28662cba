/*
 * Shows over the visitor how her quest stands and opens its details on a click. WithLooks adds
 * three looks to a button, and SetState, called by EventQuestManager.RefreshState, leaves at most
 * one of them visible. UpdateChild animates them all from one clock, secondsInState, which
 * SetState restarts when the state changes.
 */
namespace Quillmoor;

/// <summary>The button over the summer visitor: a scroll for an offer, three dots while the quest runs, a gift when it is done.</summary>
public sealed class EventQuestIndicator : ButtonIndicator
{
    private const int Dots = 3, DotSize = 15, DotGap = 1, MarkSize = 46;
    private const float DotBlinkDuration = .3f, DotShrinkDuration = .1f, DotInitScale = 1.2f;

    /// <summary>The dots come one by one, stay for a blink, and are gone for another.</summary>
    private const float DotPeriod = DotBlinkDuration + DotShrinkDuration, DotsEnd = Dots * DotPeriod + DotBlinkDuration,
        Cycle = DotsEnd + DotBlinkDuration;

    public Sprite CanReceiveQuestSprite, CanReceiveRewardSprite;
    public SceneObject QuestReceivedObject;
    public List<Sprite> QuestReceivedDotSprites = [];

    /// <summary>
    /// Stays below Cycle, which is 3 × 0.4 + 0.3 + 0.3 = 1.8 seconds.
    /// </summary>
    private float secondsInState;

    public enum State { CanReceiveQuest, QuestReceived, CanReceiveReward, Completed }

    /// <summary>
    /// Starts as CanReceiveQuest, the first value, which matches WithLooks: only the offer is left
    /// unhidden there.
    /// </summary>
    public State CurrentState { get; private set; }

    /// <summary>Puts the three looks on a plain button.</summary>
    public static SceneObject WithLooks(SceneObject button)
    {
        button.Into(out EventQuestIndicator indicator);
        SceneObject[] dots = [.. Enumerable.Range(1, Dots).Select(number => Kit.Picture($"Dot {number}", "round-coral", DotSize))];
        indicator.QuestReceivedDotSprites = [.. dots.Select(dot => dot.Get<Sprite>()!)];
        // The looks become children of the icon's parent, beside the icon itself.
        indicator.Icon.Owner.Parent!.With(
            Kit.Picture("Offer", "quest", MarkSize).Into(out indicator.CanReceiveQuestSprite),
            Kit.Horizontal("Running", DotGap, dots).Taken(out indicator.QuestReceivedObject).Hidden(),
            Kit.Picture("Done", "gift", MarkSize).Into(out indicator.CanReceiveRewardSprite).Hidden());
        return button;
    }

    public void SetState(State state)
    {
        // A refresh that brings the same state must not restart the animation, or the dots would
        // jump back whenever progress is counted.
        if (state != CurrentState) secondsInState = 0;
        CurrentState = state;
        CanReceiveQuestSprite.Owner.Active = state == State.CanReceiveQuest;
        QuestReceivedObject.Active = state == State.QuestReceived;
        CanReceiveRewardSprite.Owner.Active = state == State.CanReceiveReward;
        if (state == State.Completed) Remove();
    }

    public override void SetDepth()
    {
        base.SetDepth();
        // One above the main sprite, so that the button's face doesn't cover the looks.
        CanReceiveQuestSprite.Depth = CanReceiveRewardSprite.Depth = MainSprite.Depth + 1;
        foreach (Sprite dot in QuestReceivedDotSprites) dot.Depth = MainSprite.Depth + 1;
    }

    protected override void OnClicked()
    {
        if (EventQuestDataManager.IsEventRunning) UiWinPopupEventQuestDetail.Create(Game.PlayerData.EventQuestDataManager.CurrentQuestSpec);
    }

    protected override void UpdateChild()
    {
        const float swing = .08f;
        secondsInState = (secondsInState + GameTime.Step) % Cycle;
        // Two full swings fit in a cycle, so the sine is back at 0 when the clock wraps and the
        // size doesn't jump. The scale runs between 0.92 and 1.08.
        float pulse = 1 + swing * MathF.Sin(secondsInState / Cycle * MathF.Tau * 2);
        CanReceiveQuestSprite.Owner.Scaled(pulse);
        CanReceiveRewardSprite.Owner.Scaled(pulse);
        for (int i = 0; i < Dots; i++)
        {
            // The dots appear at 0.3, 0.7 and 1.1 seconds, each shrinking from 1.2 to 1 within
            // 0.1. All vanish at 1.5; with the first 0.3 of the next cycle, none is seen for 0.6
            // seconds.
            float age = secondsInState - DotBlinkDuration - i * DotPeriod;
            QuestReceivedDotSprites[i].Owner.Scaled(float.Lerp(DotInitScale, 1, Math.Clamp(age / DotShrinkDuration, 0, 1)))
                .Active = age >= 0 && secondsInState < DotsEnd;
        }
    }
}
