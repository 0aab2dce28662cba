namespace Quillmoor;

[Awaits("Actors")]
public sealed partial class HeroActor
{
    public bool PropDropped, EventPropDropped, GoldPropDropped, GemPropDropped;

    public void SetDefaultClickEventHandler() { }

    public void CreateDrinkProp() { }

    public void DumpDrinkProp() { }

    public void DestroyHoldingProp() { }

    private void CheckBoost() { }

    public void DumpTrash(int chance) { }
}
