/*
 * Empties the mail box, first all at once and then gift by gift. TryAct counts as a success only
 * if the list of mails has become shorter.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Takes what has come by mail.</summary>
internal sealed class TakeGifts : IHabit
{
    private static MailBox Box => Game.PlayerData.MailBox;

    public bool TryAct(Innkeeper player)
    {
        if (!Box.HasRewards) return false;
        int before = Box.MailList.Count;
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.Inn);
            Hand.Press("InnMenu/Mail", "Collect all");
            Hand.CloseAllAbove<UiWinMailBox>();

            // Heroes and equipment are unpacked one by one.
            while (Scene.FindAll<UiWinMailBoxItem>() is [var gift, ..])
            {
                int left = Box.MailList.Count;
                Hand.Press(gift, "Collect");
                Hand.CloseAllAbove<UiWinMailBox>();
                // A gift that is still there could not be taken. The loop would pick the first one
                // again and never end.
                if (Box.MailList.Count == left) return;
            }
        });
        return Box.MailList.Count < before;
    }
}
