namespace Quillmoor;

/// <summary>A hero's place in a labor party.</summary>
public sealed class HeroDataWorkingParty
{
    private const int NoDoor = -1;

    public HeroLaborEventParty? workingParty;

    private int doorIndex = NoDoor;

    /// <summary>The hero's body, if it has one, belongs to a party.</summary>
    public bool IsWorking => workingParty is not null;

    public int WorkingDoorIndex => doorIndex < 0 ? 0 : doorIndex % 2;

    public void SetWorkingParty(HeroLaborEventParty party)
    {
        doorIndex = NoDoor;
        workingParty = party;
    }

    public void SetDoorIndex(int index) => doorIndex = index;

    public void FreeFromLabor() => workingParty = null;
}
