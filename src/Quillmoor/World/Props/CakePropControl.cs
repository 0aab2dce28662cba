namespace Quillmoor;

/// <summary>The cake that a hero eats to be reinforced.</summary>
public sealed class CakePropControl
{
    private const string CakeProp = "Cake_01";

    private PropActor? cake;

    public void CreateCake(HeroActor heroActor)
    {
        if (heroActor.actionControl.boxConnector.EventHandSwap_R is { } hand)
            cake = PropProcedure.GenPropOn(CakeProp, hand, heroActor.ContainingLevel);
    }

    /// <summary>It goes with the next frame.</summary>
    public void RemoveCake() => cake?.destroySelf = true;
}
