Console.WriteLine("Gallery of everything that can be seen and heard.");
