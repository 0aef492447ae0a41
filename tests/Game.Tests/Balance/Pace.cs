namespace Drossmere.Game.Tests.Balance;

/// <summary>How a round went: its time, its purchases and the waits between them, nights aside, and how often gold was short.</summary>
internal sealed class Pace(string round)
{
    private readonly List<int> waits = [];
    private readonly List<string> purchases = [];
    private readonly List<double> prices = [];
    private readonly List<(int Second, int Payable, int Open)> looks = [];
    private int lastChoice, dilemmas;

    public string Round { get; } = round;

    public int Seconds { get; private set; }

    public double Minutes => Seconds / 60.0;

    /// <summary>The part of the time in which people were awake.</summary>
    public int Day { get; private set; }

    /// <summary>Seconds of the day since the last purchase.</summary>
    public int Wait { get; private set; }

    public int Purchases => waits.Count;

    public double MeanWait => waits.Average();

    /// <summary>From the second purchase on.</summary>
    public int LongestWait => waits.Skip(1).Max();

    public int FirstWait => waits[0];

    /// <summary>The longest time in which he saw nothing that he could pay for. Other waits are his own choice: he saves.</summary>
    public int Drought { get; private set; }

    /// <summary>The share of the looks in which everything open could be paid.</summary>
    public double All => Share(looks, static look => look.Payable == look.Open);

    /// <summary>The same in the last quarter of the round.</summary>
    public double AllAtLast => Share(looks.FindAll(look => look.Second > 0.75 * Seconds), static look => look.Payable == look.Open);

    /// <summary>The share of the looks in which there was a choice of one to three rooms.</summary>
    public double Few => Share(looks, static look => look.Payable < look.Open && look.Payable is > 0 and <= 3);

    /// <summary>The share of the looks in which he could pay for more than that, but not for everything.</summary>
    public double Many => 1 - All - Few - None;

    /// <summary>The share of the looks in which nothing could be paid.</summary>
    public double None => Share(looks, static look => look.Payable == 0);

    /// <summary>The share of the purchases at which he had a real choice: the cheapest room that he could pay for was not the best one.</summary>
    public double Dilemmas => (double)dilemmas / Purchases;

    /// <summary>Gold that he brings along from the round before.</summary>
    public double Brought { private get; set; }

    /// <summary>So many purchases are paid with it.</summary>
    public int PaidWithBrought
    {
        get
        {
            var left = Brought;
            return prices.TakeWhile(price => (left -= price) >= 0).Count();
        }
    }

    /// <summary>Gold that he still has at the end.</summary>
    public double Gold { private get; set; }

    /// <summary>The same as a share of what the round has cost.</summary>
    public double LeftOver => Gold / prices.Sum();

    public void Pass(bool night)
    {
        Seconds++;
        Wait += night ? 0 : 1;
        Day += night ? 0 : 1;
    }

    /// <summary>He sees so many rooms that he can pay for, of so many that wait for it.</summary>
    public void Look(int payable, int open)
    {
        lastChoice = payable > 0 ? Day : lastChoice;
        Drought = Math.Max(Drought, Day - lastChoice);
        if (open > 0)
        {
            looks.Add((Seconds, payable, open));
        }
    }

    public void Buy(string what, double price, bool isDilemma)
    {
        waits.Add(Wait);
        Wait = 0;
        prices.Add(price);
        dilemmas += isDilemma ? 1 : 0;
        purchases.Add($"{Seconds / 60}:{Seconds % 60:00} {what}");
    }

    public override string ToString() => FormattableString.Invariant(
        $"{Round,-10} {Minutes,6:0} min {Purchases,4} purchases, first after {FirstWait,3} s, then every {MeanWait,4:0} s, at most {LongestWait,4} s\n    {string.Join(", ", purchases)}");

    private static double Share(List<(int Second, int Payable, int Open)> looks, Func<(int Second, int Payable, int Open), bool> which) => (double)looks.Count(which) / Math.Max(looks.Count, 1);
}
