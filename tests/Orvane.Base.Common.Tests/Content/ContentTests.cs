using System.Text;
using Orvane.Base.Common.Content;

namespace Orvane.Base.Common.Tests.Content;

public class ContentTests
{
    [Theory]
    [InlineData("")]
    [InlineData("de-DE")]
    [InlineData("ko-KR")]
    public void AllTablesAreSound(string culture)
    {
        using DeviceSettings device = new(culture: culture);
        List<string> problems = ContentCheck.Run(GameContent.Tables, GameContent.TableNames);
        Assert.True(problems.Count == 0, string.Join('\n', problems.Take(100)));
    }

    [Theory]
    [InlineData("StageSpec_Scenario", "Cave_Easy_02,Cave_02,", "Cave_Easy_02,Cave_02,-", "StageSpec_Scenario line 3 (Cave_Easy_02): ")]
    [InlineData("HeroSpec_Data", ",BreadKnife,", ",Breadknife,", "Breadknife does not exist")]
    [InlineData("LobbySpec_Data", "\n3,", "\nthree,", "LobbySpec_Data")]
    [InlineData("PubRequestSpec_Main", ",HonorShop,", ",None,", "PubRequestSpec_Main: nothing opens HonorShop")]
    public void AMistakeIsFoundAndNamed(string table, string right, string wrong, string expected)
    {
        List<string> problems = ContentCheck.Run(new Misprint(table, right, wrong), GameContent.TableNames);
        Assert.Contains(problems, problem => problem.Contains(expected));
    }

    private sealed class Misprint(string table, string right, string wrong) : ITableSource
    {
        public byte[]? Find(string name)
        {
            byte[]? text = GameContent.Tables.Find(name);
            return name == table ? Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(text!).Replace(right, wrong)) : text;
        }
    }
}
