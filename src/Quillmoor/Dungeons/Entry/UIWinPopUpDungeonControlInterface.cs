namespace Quillmoor;

/// <summary>Takes a chosen party into a stage of one mode.</summary>
public interface UIWinPopUpDungeonControlInterface
{
    /// <summary>Sends the request, and goes on by itself when the server has answered.</summary>
    /// <param name="formID">The saved party; 0 for one that is not saved.</param>
    void EnterDungeonRequest(List<HeroData> enteredPartyList, long formID, bool isUseTicket, ItemInstance? helpItem, bool isInvokedFromTutorial);
}
